import { getAvailableLessons } from '@/state/content/getAvailableLessons';
import type { Lesson } from '@/state/content/Lesson';
import { getLessonHistory } from '@/state/progress/getLessonHistory';
import { getIfLessonHasBeenStartedButNotFinished } from './getIfLessonHasBeenStartedButNotFinished';
import { getIfUserHasDoneLesson } from './getIfUserHasDoneLesson';

/** Returns the first lesson that the learner has neither opened nor finished. */
export function getFirstLessonWithNoActivity(): Lesson | undefined {
  return getAvailableLessons().find(
    (lesson) =>
      !getIfUserHasDoneLesson(lesson) &&
      !getLessonHistory(lesson) &&
      !getIfLessonHasBeenStartedButNotFinished(lesson),
  );
}
