import { build } from '@/platform/device/build';
import type { Lesson } from '@/state/content/Lesson';
import { getLessonHistory } from '@/state/progress/getLessonHistory';
import { getIfUserHasDoneLesson } from './getIfUserHasDoneLesson';

export function getPercentageProgressInLesson(lesson: Lesson): number {
  const history = getLessonHistory(lesson);
  if (!history) return 0;
  if (!getIfUserHasDoneLesson(lesson)) return history.getProgressPercentage() || 0;
  if (build.isDev) report('2b371d6e3b');
  return 100;
}
