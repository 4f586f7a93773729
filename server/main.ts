import { resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { createApi } from './api';
import { createAppServer } from './createAppServer';
import { listenOnFreePort } from './listenOnFreePort';
import { openDatabase } from './openDatabase';
import { createSendMail } from './sendMail';
import { createWebAppServing } from './serveFolder';
import { createSignServing } from './signs/serveSigns';

const { values } = parseArgs({ options: { port: { type: 'string', default: process.env.PORT ?? '8080' } } });
const dataFolder = resolve(process.env.DATA_FOLDER ?? 'data');

const database = openDatabase(dataFolder);
const server = createAppServer(
  createApi(database, createSendMail(), dataFolder),
  createSignServing(dataFolder, Number(process.env.LETTERS_PER_SECOND) || undefined),
  createWebAppServing('dist/web'),
);
const port = await listenOnFreePort(server, Number(values.port));
console.log(`The app is at http://localhost:${port} (Ctrl-C ends it)`);

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) {
  process.on(signal, () => {
    server.closeAllConnections();
    server.close(() => {
      database.close();
      process.exit(0);
    });
  });
}
