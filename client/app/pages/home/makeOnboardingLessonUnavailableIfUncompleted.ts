import { getAvailableLessons } from '@/state/content/getAvailableLessons';
import { abParams } from '@/state/core/abParams';
import { getIfUserHasDoneLesson } from '@/state/progress/howFar/getIfUserHasDoneLesson';

/** Who did not begin with the lesson for newcomers does not find it on the map, unless it always has its tile. */
export function makeOnboardingLessonUnavailableIfUncompleted(hideEvenIfDone: boolean): void {
  if (abParams.HomePage.onboardingLessonTile_alwaysShow) return;
  const lesson = getAvailableLessons()[0];
  if (!lesson?.getIfForOnboarding()) return;
  if (hideEvenIfDone || !getIfUserHasDoneLesson(lesson)) lesson.setToNotAvailable();
}
