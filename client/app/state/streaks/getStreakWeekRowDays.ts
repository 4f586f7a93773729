import type { DayEntry } from '@/state/time/streakDays';
import { getDaysAgoActiveObj } from './activeDays';

const DAYS_PER_ROW = 7;
const DAYS_TO_LOOK_BACK = 30;
/** So that at least one day after today is shown. */
const MAX_START = 5;

/** Seven days, the oldest first: from the start of the latest streak, if that is not too long ago. */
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
