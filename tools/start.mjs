// npm start: installs what is missing, builds the web app and runs the local server until Ctrl-C.
import './endWithNpm.mjs';
import { ensureInstalled } from './ensureInstalled.mjs';
import { root } from './runProgram.mjs';

await ensureInstalled();
const { buildWeb } = await import('./buildWeb.mjs');
try {
  await buildWeb();
} catch (error) {
  console.error(`The web app could not be built:\n${error.message}`);
  process.exit(1);
}

// From here on, this process is the server
process.chdir(root);
process.argv.splice(1, 1, 'tools/run.mjs', 'server/main.ts');
await import('./run.mjs');
