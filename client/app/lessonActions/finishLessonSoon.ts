import { sendPlaceFinishedLesson } from '@/navFlow/sendPlaceFinishedLesson';
import { gState } from '@/state/core/gState';

const MIN_PROGRESS_PERCENTAGE = 50;
/** Pages must not change while one renders. */
const DELAY_MS = 100;

/** Finishes a lesson without further steps if more than half of it is done. Returns whether it does. */
export function finishLessonSoon(): boolean {
  if ((gState.progressPercentage ?? 0) <= MIN_PROGRESS_PERCENTAGE) return false;
  const lesson = gState.activeLesson;
  setTimeout(() => {
    if (gState.activeLesson === lesson) sendPlaceFinishedLesson();
  }, DELAY_MS);
  return true;
}
