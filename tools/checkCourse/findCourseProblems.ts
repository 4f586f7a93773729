import type { ContentTables } from '@/state/content/data/contentRecords';
import { CourseBook, type Problem } from './CourseBook';
import { checkCollections } from './checkCollections';
import { checkLessons } from './checkLessons';
import { checkLooks } from './checkLooks';
import { checkMaterial } from './checkMaterial';
import { checkModules } from './checkModules';
import { checkTaughtWords } from './checkTaughtWords';

/** Returns all problems of the course in use. `tables` are the tables that it was built from. */
export function findCourseProblems(tables: ContentTables): Problem[] {
  const book = new CourseBook(tables);
  checkModules(book);
  checkLessons(book);
  checkMaterial(book);
  checkTaughtWords(book);
  checkCollections(book);
  checkLooks(book);
  return book.problems;
}
