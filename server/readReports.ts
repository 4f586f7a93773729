import { copyFileSync, existsSync, mkdtempSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { openDatabase, type SqlRow } from './database/openDatabase';
import { toOneLine } from './terminal';

/** What a report says of the place where something was wrong, as far as it is known there. */
const placeFields = ['lessonId', 'collectionId', 'taskType', 'luId', 'luIds', 'videoId'];
const MAX_TRIES = 20;

/** A copy of the database in a folder of its own. The newest part lies beside it until the server joins them. */
function copyDatabase(dataFolder: string): string {
  const folder = mkdtempSync(join(tmpdir(), 'reports-'));
  const file = join(dataFolder, 'app.db');
  const getVersion = () => statSync(file).mtimeMs;
  for (let count = 0; count < MAX_TRIES; count++) {
    const version = getVersion();
    for (const name of ['app.db', 'app.db-wal']) {
      if (existsSync(join(dataFolder, name))) copyFileSync(join(dataFolder, name), join(folder, name));
    }
    // Otherwise the server has just joined them, and the copies may not fit each other
    if (getVersion() === version) return folder;
  }
  throw new Error('The server is too busy. Try again in a moment.');
}

/** The problems that learners have reported, the latest last. The server can go on meanwhile. */
export function readReports(dataFolder: string): SqlRow[] {
  const folder = copyDatabase(dataFolder);
  const database = openDatabase(folder);
  try {
    return database.all(
      'SELECT logs.id, at, email, text FROM logs LEFT JOIN users ON users.id = userId WHERE isReport = 1 ORDER BY logs.id',
    );
  } finally {
    database.close();
    rmSync(folder, { recursive: true });
  }
}

/** In one line: who, when, what and where. */
export function describeReport({ id, at, email, text }: SqlRow): string {
  const report = JSON.parse(String(text));
  const places = placeFields.map((field) => report.diagnosticParams?.[field]).filter(Boolean);
  const when = String(at).slice(0, 16).replace('T', ' ');
  const where = places.length ? ` (${places.map(toWords).join(', ')})` : '';
  return `${id}  ${when}  ${email ?? 'without a log-in'}: ${toWords(report.id)}${where}`;
}

function toWords(value: unknown): string {
  const text = typeof value === 'string' ? value : (JSON.stringify(value) ?? '');
  return toOneLine(text);
}
