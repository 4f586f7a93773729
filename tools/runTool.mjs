// node tools/runTool.mjs jest/bin/jest.js [ARGUMENTS]: runs the program of a package, after installing what is missing.
import { join } from 'node:path';
import './endWithNpm.mjs';
import { ensureInstalled } from './ensureInstalled.mjs';
import { findChromium } from './findChromium.mjs';
import { root, runProgram } from './runProgram.mjs';

await ensureInstalled();
const { ensureCourse } = await import('./ensureCourse.js');
ensureCourse();
const [tool, ...args] = process.argv.slice(2);
const chromium = findChromium({ mayInstall: args.includes('e2e/jest.config.js') });
const env = chromium ? { ...process.env, CHROMIUM: chromium } : process.env;
const program = [join(root, 'node_modules', tool), ...args];
const { ok } = await runProgram(process.execPath, program, { stdio: 'inherit', env });
process.exit(ok ? 0 : 1);
