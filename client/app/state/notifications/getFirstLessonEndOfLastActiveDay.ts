import { gState } from '@/state/core/gState';
import { getStartOfDay } from '@/state/time/calendar';

/** When the learner began on the last day on which they did anything. Looking into a lesson is something. */
export function getFirstLessonEndOfLastActiveDay(): Date | null {
  const stats = gState.statsObject;
  if (!stats) return null;
  const now = Date.now();
  const times = [
    ...stats.getLessonCompletionArr().map((completion) => completion.getWhen()),
    ...stats.getRepSessionCompletions().map((completion) => completion.getWhenCompleted()),
    ...Object.values(stats.lessonEnterHistoriesById).flatMap(({ dateArr }) => dateArr),
  ]
    .map((time) => (time instanceof Date ? time.getTime() : Number.NaN))
    // A clock that was ahead for a while has left times that are still to come
    .filter((time) => time <= now);
  if (times.length === 0) return null;
  const startOfLastDay = getStartOfDay(Math.max(...times)).getTime();
  return new Date(Math.min(...times.filter((time) => time >= startOfLastDay)));
}
