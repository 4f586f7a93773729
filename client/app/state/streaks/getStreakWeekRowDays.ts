import type { DayEntry } from '@/state/time/streakDays';
import { getDaysAgoActiveObj } from './activeDays';

const DAYS_PER_ROW = 7;
const DAYS_TO_LOOK_BACK = 30;
/** Leaves room for at least one day after today. */
const MAX_START = 5;

/** Returns seven days, oldest first, beginning with the start of the latest streak if that is recent enough. */
export function getStreakWeekRowDays(): DayEntry[] {
  const isActive = getDaysAgoActiveObj();
  const start = findStreakStart();
  return Array.from({ length: DAYS_PER_ROW }, (_, index): DayEntry => {
    const daysAgo = start - index;
    if (isActive[daysAgo]) return { activeDay: true, daysAgo };
    return daysAgo < 0 ? { empty: true, daysAgo } : { breakDay: true, daysAgo };
  });
}

function findStreakStart(): number {
  const isActive = getDaysAgoActiveObj();
  let start: number | undefined;
  for (let daysAgo = 0; daysAgo <= DAYS_TO_LOOK_BACK; daysAgo++) {
    if (!isActive[daysAgo]) continue;
    if (start !== undefined && daysAgo - start > 2) break;
    start = daysAgo;
  }
  return Math.min(start ?? 0, MAX_START);
}
