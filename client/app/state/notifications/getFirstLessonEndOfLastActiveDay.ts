import { gState } from '@/state/core/gState';
import { getStartOfDay } from '@/state/time/calendar';

/** Returns the time of the first activity on the last active day, or null. Opening a lesson is an activity. */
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
    // Ignores future times, written while the device's clock was wrong
    .filter((time) => time <= now);
  if (times.length === 0) return null;
  const startOfLastDay = getStartOfDay(Math.max(...times)).getTime();
  return new Date(Math.min(...times.filter((time) => time >= startOfLastDay)));
}
