import { spawn } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, truncateSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { backUpToday, findBackups } from './backups';
import { type Database, openDatabase } from './openDatabase';

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'database-test-'));
});
afterEach(() => rmSync(folder, { recursive: true }));

const addLog = (database: Database, text: string) =>
  database.run("INSERT INTO logs VALUES (NULL, 'now', NULL, NULL, ?)", text);

test('a killed server leaves what was committed, and nothing else', () => {
  const [running, killed] = [join(folder, 'running'), join(folder, 'killed')];
  const first = openDatabase(running);
  // More than SQLite holds in memory
  for (let log = 0; log < 100; log++) addLog(first, 'confirmed'.repeat(9000));
  first.transaction(() => {
    first.run('UPDATE logs SET text = upper(text)');
    cpSync(running, killed, { recursive: true });
  });
  first.close();
  const second = openDatabase(killed);
  const beginnings = second.all('SELECT DISTINCT substr(text, 1, 9) AS beginning FROM logs');
  expect(beginnings).toEqual([{ beginning: 'confirmed' }]);
  second.close();
});

test('a full disk loses no stored data, and storing works again when there is space', () => {
  const database = openDatabase(folder);
  addLog(database, 'before');
  database.all('PRAGMA max_page_count = 100');
  const fill = () =>
    database.transaction(() => {
      for (let log = 0; log < 100; log++) addLog(database, 'x'.repeat(9000));
    });
  expect(fill).toThrow('full');
  expect(database.all('SELECT text FROM logs')).toEqual([{ text: 'before' }]);
  database.all('PRAGMA max_page_count = 10000');
  fill();
  database.close();
});

test('two servers can use one data folder', async () => {
  const database = openDatabase(folder);
  addLog(database, '0');
  const work = `
    const sqlite = new (require('libsql'))(process.argv[1]);
    sqlite.exec('PRAGMA busy_timeout = 5000');
    for (let count = 0; count < 50; count++) sqlite.exec('UPDATE logs SET text = text + 1')`;
  const other = spawn(process.execPath, ['-e', work, join(folder, 'app.db')], { stdio: 'inherit' });
  let countOfOwn = 0;
  for (; other.exitCode === null; countOfOwn++) {
    database.transaction(() => {
      const { text } = database.get('SELECT text FROM logs')!;
      database.run('UPDATE logs SET text = ?', Number(text) + 1);
    });
    await new Promise((over) => setTimeout(over, 5));
  }
  expect(Number(database.get('SELECT text FROM logs')!.text)).toBe(countOfOwn + 50);
  database.close();
});

test.each<[string, (file: string) => void]>([
  ['emptied', (file) => truncateSync(file, 0)],
  ['removed', (file) => rmSync(file)],
  ['overwritten', (file) => writeFileSync(file, 'x'.repeat(9000))],
  ['cut off', (file) => truncateSync(file, 50_000)],
])('a database that was %s is not opened, and the message names the backup', async (_, damage) => {
  const [running, damaged] = [join(folder, 'running'), join(folder, 'damaged')];
  const first = openDatabase(running);
  addLog(first, 'from yesterday'.repeat(9000));
  await backUpToday(first, running);
  first.close();
  cpSync(running, damaged, { recursive: true });
  const file = join(damaged, 'app.db');
  damage(file);

  const [copy] = findBackups(damaged);
  expect(() => openDatabase(damaged)).toThrow(new RegExp(`${file} is damaged .* copy ${copy}`));
  rmSync(file, { force: true });
  cpSync(copy!, file);
  const second = openDatabase(damaged);
  expect(second.all('SELECT substr(text, 1, 14) AS text FROM logs')).toEqual([{ text: 'from yesterday' }]);
  second.close();
});

test('the daily backup finds damage deep in the file, and does not replace a good one', async () => {
  const file = join(folder, 'app.db');
  const first = openDatabase(folder);
  for (let log = 0; log < 100; log++) addLog(first, 'from yesterday'.repeat(900));
  first.close();
  const bytes = readFileSync(file);
  writeFileSync(file, bytes.fill('x', bytes.length / 2, bytes.length / 2 + 9000));

  const second = openDatabase(folder);
  await expect(backUpToday(second, folder)).rejects.toThrow(`${file} is damaged`);
  expect(findBackups(folder)).toEqual([]);
  second.close();
});
