import { openDatabase, type SqlRow } from './database/openDatabase';
import { toOneLine } from './terminal';

/** Fields of a report that tell where the problem was. */
const placeFields = ['lessonId', 'collectionId', 'taskType', 'luId', 'luIds', 'videoId'];

/** Reads the problem reports of learners, oldest first. Works while the server is running. */
export function readReports(dataFolder: string): SqlRow[] {
  const database = openDatabase(dataFolder);
  const reports = database.all(
    'SELECT logs.id, at, email, text FROM logs LEFT JOIN users ON users.id = userId WHERE isReport = 1 ORDER BY logs.id',
  );
  database.close();
  return reports;
}

/** Returns one line with id, time, email address, problem and place. */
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
