import { getAvailableLessons } from '@/state/content/getAvailableLessons';
import { getIfUserHasDoneLesson } from '@/state/content/getIfUserHasDoneLesson';
import type { Lesson } from '@/state/content/Lesson';
import { getIfLessonHasBeenStartedButNotFinished } from './getIfLessonHasBeenStartedButNotFinished';
import { getLessonHistory } from './getLessonHistory';

/** The first lesson that the learner has neither done nor begun. */
export function getFirstLessonWithNoActivity(): Lesson | undefined {
  return getAvailableLessons().find(
    (lesson) =>
      !getIfUserHasDoneLesson(lesson) &&
      !getLessonHistory(lesson) &&
      !getIfLessonHasBeenStartedButNotFinished(lesson),
  );
}
