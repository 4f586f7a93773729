// Installs the project's packages when they are missing or older than the lock file. Uses nothing but Node.js.
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { root, runProgram } from './runProgram.mjs';

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`This needs Node.js 20.19 or newer; here is ${process.versions.node}.`);
  process.exit(1);
}

export async function ensureInstalled() {
  const lockHash = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');
  const stamp = join(root, 'node_modules/.installed-from');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lockHash) return;
  console.log('Installing packages (the first time this takes a minute) …');
  // An interrupted installation leaves broken files behind, which only "ci" removes
  const command = existsSync(stamp) ? 'install' : 'ci';
  rmSync(stamp, { force: true });
  const { ok } = await runProgram(
    'npm',
    [command, '--include=dev', '--no-audit', '--no-fund', '--loglevel=error'],
    { stdio: ['ignore', 'inherit', 'inherit'], shell: process.platform === 'win32' },
  );
  // npm 10 reports success even if the registry was out of reach. It writes this file at the end of an installation
  if (!ok || !existsSync(join(root, 'node_modules/.package-lock.json'))) {
    console.error('The packages could not be installed. Is this machine online?');
    process.exit(1);
  }
  writeFileSync(stamp, lockHash);
}
