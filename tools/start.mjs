// node tools/start.mjs FILE: installs what is missing, builds the web app and runs a TypeScript file. `npm start` runs the
// server.
import './endWithNpm.mjs';
import { ensureInstalled } from './ensureInstalled.mjs';
import { findChromium } from './findChromium.mjs';
import { root } from './runProgram.mjs';

await ensureInstalled();
const { default: buildWeb } = await import('./buildWeb.mjs');
try {
  await buildWeb();
} catch (error) {
  console.error(`The web app could not be built:\n${error.message}`);
  process.exit(1);
}

// Tells programs that open the app in a browser where Chromium is
const chromium = findChromium();
if (chromium) process.env.CHROMIUM = chromium;
process.chdir(root);
await import('./run.mjs');
