import { getAvailableLessons } from '@/state/content/getAvailableLessons';
import { getIfUserHasDoneLesson } from '@/state/content/getIfUserHasDoneLesson';
import { abParams } from '@/state/core/abParams';

/** Who did not begin with the lesson for newcomers does not find it on the map, unless it always has its tile. */
export function makeOnboardingLessonUnavailableIfUncompleted(hideEvenIfDone: boolean): void {
  if (abParams.HomePage.onboardingLessonTile_alwaysShow) return;
  const lesson = getAvailableLessons()[0];
  if (!lesson?.getIfForOnboarding()) return;
  if (hideEvenIfDone || !getIfUserHasDoneLesson(lesson)) lesson.setToNotAvailable();
}
