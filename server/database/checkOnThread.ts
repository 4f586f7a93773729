// Reads a whole database: node tools/run.mjs server/database/checkOnThread.ts FILE, started by getIfSound.
import { parentPort } from 'node:worker_threads';

const { Database }: typeof import('node-sqlite3-wasm') = require('node-sqlite3-wasm');

function check(file: string): boolean {
  try {
    const sqlite = new Database(file);
    // Without it, this build of SQLite can't read a file with a write-ahead log
    sqlite.exec('PRAGMA locking_mode = EXCLUSIVE');
    return sqlite.get('PRAGMA quick_check(1)')?.quick_check === 'ok';
  } catch (error) {
    if (/malformed|not a database/.test(String(error))) return false;
    throw error;
  }
}

parentPort!.postMessage(check(process.argv[2]!));
