import { getIfUserHasDoneLesson } from '@/state/content/getIfUserHasDoneLesson';
import { getLessons } from '@/state/content/getLessons';
import type { Lesson } from '@/state/content/Lesson';

/** In course order. */
export function getCompletedLessons(): Lesson[] {
  return getLessons().filter(getIfUserHasDoneLesson);
}
