import { getAvailableLessons } from '@/state/content/getAvailableLessons';
import { abParams } from '@/state/core/abParams';
import { getIfUserHasDoneLesson } from '@/state/progress/howFar/getIfUserHasDoneLesson';

/** Removes the onboarding lesson from the map if the learner hasn't done it, or in any case with `hideEvenIfDone`. */
export function makeOnboardingLessonUnavailableIfUncompleted(hideEvenIfDone: boolean): void {
  if (abParams.HomePage.onboardingLessonTile_alwaysShow) return;
  const lesson = getAvailableLessons()[0];
  if (!lesson?.getIfForOnboarding()) return;
  if (hideEvenIfDone || !getIfUserHasDoneLesson(lesson)) lesson.setToNotAvailable();
}
