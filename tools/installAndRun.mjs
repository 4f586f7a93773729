// node tools/installAndRun.mjs FILE [ARGUMENTS]: runs a TypeScript file, after installing what is missing.
import './endWithNpm.mjs';
import { ensureInstalled } from './ensureInstalled.mjs';

await ensureInstalled();
await import('./run.mjs');
