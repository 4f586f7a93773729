import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import {
  cpSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  truncateSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { findCopies, keepCopyOfToday } from './copies';
import { type Database, openDatabase } from './openDatabase';
import { describeProcess } from './takeFolder';

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'database-test-'));
});
afterEach(() => rmSync(folder, { recursive: true }));

test('a server that was killed while it stored something leaves what was confirmed, and no more', () => {
  const [running, killed] = [join(folder, 'running'), join(folder, 'killed')];
  const first = openDatabase(running);
  // More than SQLite holds in memory
  for (let log = 0; log < 100; log++) {
    first.run("INSERT INTO logs VALUES (NULL, 'now', NULL, NULL, ?)", 'confirmed'.repeat(9000));
  }
  first.transaction(() => {
    first.run('UPDATE logs SET text = upper(text)');
    cpSync(running, killed, { recursive: true });
  });
  first.close();
  // By now, the id of the killed server belongs to another process
  writeFileSync(join(killed, 'server.pid'), `${process.ppid} 1`);
  const second = openDatabase(killed);
  const beginnings = second.all('SELECT DISTINCT substr(text, 1, 9) AS beginning FROM logs');
  expect(beginnings).toEqual([{ beginning: 'confirmed' }]);
  second.close();
});

test('a folder belongs to one server', () => {
  const taken = join(folder, 'taken');
  openDatabase(taken).close();
  writeFileSync(join(taken, 'server.pid'), describeProcess(process.ppid)!);
  expect(() => openDatabase(taken)).toThrow('is using the data folder');
});

test('of two servers that start at the same moment one gives way, and one that was killed then does not matter', () => {
  const turn = join(folder, 'server.pid.turn');
  mkdirSync(turn);
  expect(() => openDatabase(folder)).toThrow('just starting');
  utimesSync(turn, 1, 1);
  openDatabase(folder).close();
});

test('a dead server owns no folder, even before the system has forgotten it', async () => {
  // A shell that has become another program before its child ends never asks how that ended
  const parent = spawn('sh', ['-c', 'sleep 1 & echo $!; exec sleep 60'], {
    stdio: ['ignore', 'pipe', 'ignore'],
  });
  const id = Number(String((await once(parent.stdout, 'data'))[0]));
  while (describeProcess(id)) await new Promise((resolve) => setTimeout(resolve, 20));
  expect(() => process.kill(id, 0)).not.toThrow();
  parent.kill();
});

const addLog = (database: Database, text: string) =>
  database.run("INSERT INTO logs VALUES (NULL, 'now', NULL, NULL, ?)", text);

test.each<[string, (file: string) => void]>([
  ['emptied', (file) => truncateSync(file, 0)],
  ['removed', (file) => rmSync(file)],
  ['overwritten', (file) => writeFileSync(file, 'x'.repeat(9000))],
  ['cut off', (file) => truncateSync(file, 50_000)],
])('a database that was %s does not pass for a sound one, and the message leads back', async (_, damage) => {
  const file = join(folder, 'app.db');
  const first = openDatabase(folder);
  addLog(first, 'from yesterday'.repeat(9000));
  const copying = keepCopyOfToday(first, folder);
  addLog(first, 'stored while it was copied');
  await copying;
  first.close();
  damage(file);

  const [copy] = findCopies(folder);
  expect(() => openDatabase(folder)).toThrow(new RegExp(`${file} is damaged .* copy ${copy}`));
  rmSync(file, { force: true });
  cpSync(copy!, file);
  const second = openDatabase(folder);
  expect(second.all('SELECT substr(text, 1, 14) AS text FROM logs')).toEqual([{ text: 'from yesterday' }]);
  second.close();
});

test('damage deep in the file is found while the server runs, and what is stored meanwhile is none', async () => {
  const file = join(folder, 'app.db');
  const first = openDatabase(folder);
  for (let log = 0; log < 100; log++) addLog(first, 'from yesterday'.repeat(900));
  const checking = first.findDamage();
  addLog(first, 'stored while it was checked');
  expect(await checking).toBeNull();
  first.close();
  const bytes = readFileSync(file);
  writeFileSync(file, bytes.fill('x', bytes.length / 2, bytes.length / 2 + 9000));

  const second = openDatabase(folder);
  expect(await second.findDamage()).toMatch(`${file} is damaged`);
  second.close();
  expect(readdirSync(folder)).toEqual(['app.db']);
});

test('a copy that fails does not keep the log beside the database growing', async () => {
  const database = openDatabase(folder);
  await expect(database.copyTo(join(folder, 'missing', 'copy.db'))).rejects.toThrow('ENOENT');
  expect(database.get('PRAGMA wal_autocheckpoint')).toEqual({ wal_autocheckpoint: 1000 });
  database.close();
});

const hasSqlite = spawnSync('sqlite3', ['-version']).status === 0;
(hasSqlite ? test : test.skip)(
  'who looks into the database of a running server costs nobody their progress',
  () => {
    const running = join(folder, 'running');
    const killed = join(folder, 'killed');
    const ask = (sql: string) =>
      spawnSync('sqlite3', [join(running, 'app.db'), sql], { encoding: 'utf8' }).stdout.trim();
    const first = openDatabase(running);
    addLog(first, 'before');
    expect(ask('SELECT text FROM logs')).toBe('before');
    ask('DELETE FROM logs');
    addLog(first, 'after');
    cpSync(running, killed, { recursive: true });
    first.close();
    const second = openDatabase(killed);
    expect(second.all('SELECT text FROM logs')).toEqual([{ text: 'before' }, { text: 'after' }]);
    second.close();
  },
);
