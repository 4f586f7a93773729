import { getLessons } from '@/state/content/getLessons';
import { memoizeForCourse } from '@/state/content/memoizeForCourse';

/** Every sign that a lesson shows. */
export const getLUsThatAreInSomeLesson = memoizeForCourse(
  () => new Set(getLessons().flatMap((lesson) => [...lesson.getLUs()])),
);
