// npm run make:course: makes the tables in client/app/content/tables from the course's source beside them.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { contentFolder, readCourse } from './readCourse';

const { tables, problems } = readCourse();
if (problems.length) {
  console.error(problems.join('\n'));
  console.error(`\nNothing was written. ${problems.length} to mend.`);
  process.exit(1);
}
for (const [name, table] of Object.entries(tables)) {
  writeFileSync(join(contentFolder, 'tables', `${name}.json`), toText(table));
}
console.log(
  `${Object.keys(tables.modules).length} modules, ${Object.keys(tables.LUs).length} signs and sentences.`,
);

/** One entry a line, so that a changed sign is a changed line. */
function toText(table: object): string {
  const isList = Array.isArray(table);
  const rows = Object.entries(table).map(([key, value]) =>
    isList ? JSON.stringify(value) : `${JSON.stringify(key)}: ${JSON.stringify(value)}`,
  );
  const [start, end] = isList ? '[]' : '{}';
  return rows.length ? `${start}\n${rows.join(',\n')}\n${end}\n` : `${start}${end}\n`;
}
