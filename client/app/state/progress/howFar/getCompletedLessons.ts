import { getLessons } from '@/state/content/getLessons';
import type { Lesson } from '@/state/content/Lesson';
import { getIfUserHasDoneLesson } from './getIfUserHasDoneLesson';

/** In course order. */
export function getCompletedLessons(): Lesson[] {
  return getLessons().filter(getIfUserHasDoneLesson);
}
