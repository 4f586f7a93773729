import { gState } from '@/state/core/gState';
import { getLesson } from './getLesson';
import type { LanguageUnit } from './LanguageUnit';
import type { Lesson } from './Lesson';

/** The lesson in which the learner meets a unit: the active one if it teaches it, else the first that does. */
export function getLessonOfLU(lu: LanguageUnit): Lesson | undefined {
  const { activeLesson } = gState;
  if (activeLesson?.getLearnLUs().includes(lu)) return activeLesson;
  const lessonIds = lu.getLessonIds();
  if (!lessonIds?.length) return undefined;
  const activeId = activeLesson?.getId();
  return getLesson(lessonIds.find((id) => id === activeId) ?? lessonIds[0]!);
}
