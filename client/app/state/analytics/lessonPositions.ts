import { getLessonIndex } from '@/state/content/getLessonIndex';
import type { Lesson } from '@/state/content/Lesson';

/** Returns the position from 1, which the onboarding lesson has too, or -1 for a lesson outside of the course. */
export function getLessonIndex_noOnboarding(lesson: Lesson): number {
  return getLessonIndex(lesson) || 1;
}

/** The onboarding lesson is 1, and the others follow. -1 for a lesson that is not in the course. */
export function getLessonIndex_withInboarding(lesson: Lesson): number {
  const index = getLessonIndex(lesson);
  return index === -1 ? -1 : index + 1;
}
