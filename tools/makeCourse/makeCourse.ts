// npm run make:course: makes the tables in client/app/content/tables from the course's source beside them.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { contentStamps } from '@/state/content/data/joinContentTables';
import { contentFolder, readCourse } from './readCourse';

const { tables, problems } = readCourse();
if (problems.length) {
  console.error(problems.join('\n'));
  console.error(`\nNothing was written. ${problems.length} to mend.`);
  process.exit(1);
}
const folder = join(contentFolder, 'tables');
const changes = Object.entries(tables).filter(([name, table]) => write(`${name}.json`, toText(table)));
// The stamp only ever rises, even where a clock is wrong.
const msUpdate = Math.max(Date.now(), contentStamps.msUpdate + 1);
if (changes.length) write('stamp.json', toText({ msUpdate }));
console.log(
  `${Object.keys(tables.modules).length} modules, ${Object.keys(tables.LUs).length} signs and sentences.`,
);

/** Answers whether the file was another one before. */
function write(name: string, text: string): boolean {
  const path = join(folder, name);
  const isNew = !existsSync(path) || readFileSync(path, 'utf8') !== text;
  if (isNew) writeFileSync(path, text);
  return isNew;
}

/** One entry a line, so that a changed sign is a changed line. */
function toText(table: object): string {
  const isList = Array.isArray(table);
  const rows = Object.entries(table).map(([key, value]) =>
    isList ? JSON.stringify(value) : `${JSON.stringify(key)}: ${JSON.stringify(value)}`,
  );
  const [start, end] = isList ? '[]' : '{}';
  return rows.length ? `${start}\n${rows.join(',\n')}\n${end}\n` : `${start}${end}\n`;
}
