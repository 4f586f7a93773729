// npm run check:course: tells what is wrong with the tables in client/app/content/tables.
import { readTables } from '@/state/content/data/builtInContent';
import { findCourseProblems } from './checkCourse/findCourseProblems';
import { findInSource } from './checkCourse/findInSource';

const problems = findCourseProblems(readTables());
for (const { table, key, entry, text } of problems) {
  const source = findInSource(key);
  console.log(`${source ? `${source} ` : ''}(${table}.json) ${entry}: ${text}`);
}
console.log(problems.length === 0 ? 'The course is all right.' : `\n${problems.length} to mend.`);
process.exitCode = problems.length === 0 ? 0 : 1;
