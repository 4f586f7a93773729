import { getLessons } from '@/state/content/getLessons';
import { memoizeForCourse } from '@/state/content/memoizeForCourse';

/** Returns every sign that a lesson shows. */
export const getLUsThatAreInSomeLesson = memoizeForCourse(
  () => new Set(getLessons().flatMap((lesson) => [...lesson.getLUs()])),
);
