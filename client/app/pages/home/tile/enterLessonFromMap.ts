import { enterLesson } from '@/navFlow/enterLesson';
import { homePageState } from '@/pages/home/homePageState';
import type { Lesson } from '@/state/content/Lesson';
import { doHaptic } from '@/state/core/doHaptic';
import { gState } from '@/state/core/gState';

/** Who comes back finds the map as it is now. */
export function enterLessonFromMap(lesson: Lesson): void {
  doHaptic('Light');
  homePageState.preserveScrollOnReturn = true;
  enterLesson(lesson);
  // A lesson that did not open leaves the learner here
  if (gState.activePage === 'HomePage') homePageState.preserveScrollOnReturn = false;
}
