import type { Lesson } from '@/state/content/Lesson';
import { gState } from '@/state/core/gState';
import { getNumberOfTimesUserHasDoneLesson } from '@/state/progress/howFar/getNumberOfTimesUserHasDoneLesson';

/** A lesson comes out the same until the learner has completed it once more. */
export function updateLessonSeed(lesson: Lesson): void {
  const isDevPage = gState.activePage === 'LessonAlgoPage';
  gState.lessonSeed = `${lesson.getId()}${isDevPage ? 0 : getNumberOfTimesUserHasDoneLesson(lesson)}`;
  gState.lessonSeedCounter = 0;
}
