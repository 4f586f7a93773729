// npm start: installs what is missing, builds the web app and runs the local server until Ctrl-C.
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { ensureInstalled, root } from './ensureInstalled.mjs';

ensureInstalled();
const { buildWeb } = await import('./buildWeb.mjs');
try {
  await buildWeb();
} catch (error) {
  console.error(`The web app could not be built:\n${error.message}`);
  process.exit(1);
}

const server = spawn(
  process.execPath,
  [join(root, 'tools/run.mjs'), join(root, 'server/main.ts'), ...process.argv.slice(2)],
  {
    cwd: root,
    stdio: 'inherit',
  },
);
server.on('exit', (code) => process.exit(code ?? 0));
// The terminal sends Ctrl-C to the server too; whoever ends this process by its id ends the server with it.
process.on('SIGINT', () => {});
for (const signal of ['SIGTERM', 'SIGHUP']) process.on(signal, () => server.kill(signal));
