import { gState } from '@/state/core/gState';
import type { StreakRecord } from '@/state/time/streakDays';
import { getDaysAgoActiveObj } from './activeDays';

/** A streak survives one missed day. */
const LONGEST_STEP = 2;

/** Groups the active days into streaks. The last streak continues if it ended recently. */
export function calculateStreakCountAndRecord(): void {
  const isActive = getDaysAgoActiveObj();
  const streaks: StreakRecord[] = [];
  const oldestFirst = Object.keys(isActive)
    .map(Number)
    .filter((daysAgo) => daysAgo >= 0)
    .sort((a, b) => b - a);
  for (const daysAgo of oldestFirst) {
    const streak = streaks.at(-1);
    if (streak && streak.end_daysAgo - daysAgo <= LONGEST_STEP) {
      streak.end_daysAgo = daysAgo;
      streak.length = streak.start_daysAgo - daysAgo + 1;
    } else {
      streaks.push({ start_daysAgo: daysAgo, end_daysAgo: daysAgo, length: 1, wasEnded: true });
    }
  }
  const latest = streaks.at(-1);
  if (latest) latest.wasEnded = latest.end_daysAgo > LONGEST_STEP;

  gState.streaks = streaks;
  gState.streakCount = latest && !latest.wasEnded ? latest.length : 0;
  gState.streakCountRecord = Math.max(0, ...streaks.map(({ length }) => length));
  gState.streakWillExtendOnCompletion = !isActive[0];
}
