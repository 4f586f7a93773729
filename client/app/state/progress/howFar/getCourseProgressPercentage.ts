import { getAvailableLessons } from '@/state/content/getAvailableLessons';
import { gState } from '@/state/core/gState';

/** How much of the course the learner has done, in whole percent. Nothing while there is no course or no progress. */
export function getCourseProgressPercentage(): number | undefined {
  const { course, statsObject } = gState;
  const lessons = course && statsObject ? getAvailableLessons() : [];
  if (lessons.length === 0) return undefined;
  const done = lessons.filter((lesson) => statsObject!.getLessonCompletionHistory(lesson));
  return Math.round((100 * done.length) / lessons.length);
}
