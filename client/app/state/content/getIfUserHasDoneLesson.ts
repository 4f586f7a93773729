import { gState } from '@/state/core/gState';
import { secondaryStorage } from '@/state/storage/secondaryStorage';
import type { Lesson } from './Lesson';

/** Finished lessons are remembered twice, so that none is lost with the statistics. */
export function getIfUserHasDoneLesson(lesson: Lesson | null | undefined): boolean {
  if (!lesson || !gState.statsObject) return false;
  return (
    !!gState.statsObject.getLessonCompletionHistory(lesson) ||
    secondaryStorage.getIfValueIsThere('DONE_LESSONS', lesson.getId())
  );
}
