import type { Lesson } from '@/state/content/Lesson';
import { gState } from '@/state/core/gState';
import { secondaryStorage } from '@/state/storage/secondaryStorage';

/** Finished lessons are remembered twice, so that none is lost with the statistics. */
export function getIfUserHasDoneLesson(lesson: Lesson | null | undefined): boolean {
  if (!lesson || !gState.statsObject) return false;
  return (
    !!gState.statsObject.getLessonCompletionHistory(lesson) ||
    secondaryStorage.getIfValueIsThere('DONE_LESSONS', lesson.getId())
  );
}
