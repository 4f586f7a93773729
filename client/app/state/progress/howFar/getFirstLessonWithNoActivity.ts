import { getAvailableLessons } from '@/state/content/getAvailableLessons';
import type { Lesson } from '@/state/content/Lesson';
import { getLessonHistory } from '@/state/progress/getLessonHistory';
import { getIfLessonHasBeenStartedButNotFinished } from './getIfLessonHasBeenStartedButNotFinished';
import { getIfUserHasDoneLesson } from './getIfUserHasDoneLesson';

/** The first lesson that the learner has neither done nor begun. */
export function getFirstLessonWithNoActivity(): Lesson | undefined {
  return getAvailableLessons().find(
    (lesson) =>
      !getIfUserHasDoneLesson(lesson) &&
      !getLessonHistory(lesson) &&
      !getIfLessonHasBeenStartedButNotFinished(lesson),
  );
}
