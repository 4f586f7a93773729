import { getLessons } from '@/state/content/getLessons';
import type { Lesson } from '@/state/content/Lesson';
import { getIfUserHasDoneLesson } from './getIfUserHasDoneLesson';

/** Returns the finished lessons in course order. */
export function getCompletedLessons(): Lesson[] {
  return getLessons().filter(getIfUserHasDoneLesson);
}
