import type { ContentTables } from '@/state/content/data/contentRecords';
import { CourseBook, type Problem } from './CourseBook';
import { checkLessons } from './checkLessons';
import { checkLooks } from './checkLooks';
import { checkMaterial } from './checkMaterial';
import { checkModules, checkStructure } from './checkModules';
import { checkPlay } from './checkPlay';
import { checkSmallTables } from './checkSmallTables';
import { checkUnits } from './checkUnits';

/** Everything that would keep the app from using the course, or that a learner would stumble over. */
export function findCourseProblems(tables: ContentTables): Problem[] {
  const problems = checkStructure(tables);
  if (problems.length > 0) return problems;
  const book = new CourseBook(tables);
  const infoScreenIds = new Set<string>();
  checkModules(book);
  checkUnits(book);
  checkLessons(book, infoScreenIds);
  checkMaterial(book, infoScreenIds);
  checkPlay(book);
  checkSmallTables(book);
  checkLooks(book);
  return book.problems;
}
