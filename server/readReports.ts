import { openDatabase, type SqlRow } from './database/openDatabase';
import { toOneLine } from './terminal';

/** What a report says of the place where something was wrong, as far as it is known there. */
const placeFields = ['lessonId', 'collectionId', 'taskType', 'luId', 'luIds', 'videoId'];

/** The problems that learners have reported, the latest last. The server can go on meanwhile. */
export function readReports(dataFolder: string): SqlRow[] {
  const database = openDatabase(dataFolder);
  const reports = database.all(
    'SELECT logs.id, at, email, text FROM logs LEFT JOIN users ON users.id = userId WHERE isReport = 1 ORDER BY logs.id',
  );
  database.close();
  return reports;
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
