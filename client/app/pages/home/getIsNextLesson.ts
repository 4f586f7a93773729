import { getIfUserHasDoneLesson } from '@/state/content/getIfUserHasDoneLesson';
import { getNextLesson } from '@/state/content/getNextLesson';
import type { Lesson } from '@/state/content/Lesson';

/** Whether the learner goes on with this lesson. Every tile asks, so those of finished lessons don't search the course. */
export function getIsNextLesson(lesson: Lesson | null | undefined): boolean {
  if (!lesson || getIfUserHasDoneLesson(lesson)) return false;
  return getNextLesson()?.getId() === lesson.getId();
}
