import { parseArgs } from 'node:util';
import { listenOnFreePort } from './listenOnFreePort';
import { serveWebApp } from './serveWebApp';

const { values } = parseArgs({ options: { port: { type: 'string', default: process.env.PORT ?? '8080' } } });

const server = serveWebApp('dist/web');
const port = await listenOnFreePort(server, Number(values.port));
console.log(`The app is at http://localhost:${port} (Ctrl-C ends it)`);

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) {
  process.on(signal, () => {
    server.closeAllConnections();
    server.close(() => process.exit(0));
  });
}
