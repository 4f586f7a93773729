import { getLessons } from './getLessons';
import type { Lesson } from './Lesson';

/** The lessons that the learner can take, in course order. */
export function getAvailableLessons(): Lesson[] {
  return getLessons().filter((lesson) => !lesson.getIfNotAvailable());
}

/** From 0. -1 for a lesson that can't be taken. */
export function getLessonIndexAvailableLessons(lesson: Lesson): number {
  return getAvailableLessons().indexOf(lesson);
}
