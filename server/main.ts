import { resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { createApi } from './api';
import { createAppServer } from './createAppServer';
import { keepCopyOfToday } from './database/copies';
import { openDatabase } from './database/openDatabase';
import { listenOnFreePort } from './listenOnFreePort';
import { createSendMail } from './sendMail';
import { createWebAppServing } from './serveFolder';
import { createSignServing } from './signs/serveSigns';
import { complain, say } from './terminal';

const HOUR_MS = 60 * 60 * 1000;

/** The app's code tells developers what a broken record holds. Here, strangers would write there. */
function keepRecordsOutOfTerminal(): void {
  console.log = console.warn = () => {};
  globalThis.report = async (kind, error) => complain(String(kind), error);
  globalThis.reportLocal = () => {};
}

async function startServer(): Promise<void> {
  const { values } = parseArgs({ options: { port: { type: 'string' } } });
  const dataFolder = resolve(process.env.DATA_FOLDER || 'data');
  keepRecordsOutOfTerminal();
  const database = openDatabase(dataFolder);
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) {
    process.on(signal, () => {
      database.close();
      process.exit(0);
    });
  }
  const keepCopy = () =>
    keepCopyOfToday(database, dataFolder).catch((error) =>
      complain('There is no copy of the database of today', error),
    );
  await keepCopy();
  setInterval(keepCopy, HOUR_MS);
  const { serveSign, thread } = createSignServing(dataFolder);
  const server = createAppServer(
    createApi(database, createSendMail(), dataFolder),
    serveSign,
    createWebAppServing(process.env.WEB_APP_FOLDER || 'dist/web'),
  );
  const port = await listenOnFreePort(server, Number(values.port ?? (process.env.PORT || 8080)));
  say(`The app is at http://localhost:${port} (Ctrl-C ends it)`);
  // The first visitors want the app first
  setTimeout(() => thread.start(), 1000);
}

startServer().catch((error) => {
  console.error(`The server can't start: ${error.message}`);
  process.exit(1);
});
