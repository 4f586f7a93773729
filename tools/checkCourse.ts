// npm run check:course: tells what is wrong with the tables in client/app/content/tables.
import { readTables } from '@/state/content/builtInContent';
import { findCourseProblems } from './checkCourse/findCourseProblems';

const problems = findCourseProblems(readTables());
for (const { table, entry, text } of problems) console.log(`${table}.json, ${entry}: ${text}`);
console.log(problems.length === 0 ? 'The course is all right.' : `\n${problems.length} to mend.`);
process.exitCode = problems.length === 0 ? 0 : 1;
