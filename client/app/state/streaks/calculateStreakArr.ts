import type { DayEntry } from '@/state/time/streakDays';
import { getDaysAgoActiveObj } from './activeDays';

/** Returns the days of the current streak. Two missed days in a row end it; today isn't missed yet. */
export function calculateStreakArr(): DayEntry[] {
  const isActive = getDaysAgoActiveObj();
  const days: DayEntry[] = [];
  for (let daysAgo = 0; isActive[daysAgo] || daysAgo === 0 || isActive[daysAgo - 1]; daysAgo++) {
    days.push(toEntry(daysAgo, isActive));
  }
  // The oldest entry is the gap before the streak
  if (days.length > 1) days.pop();
  return days.reverse();
}

/** Returns all active days, newest first, with one entry for each gap. */
export function calculateStreakArrFullHistory(): DayEntry[] {
  const isActive = getDaysAgoActiveObj();
  const activeDays = Object.keys(isActive).map(Number);
  const oldest = Math.max(0, ...activeDays);
  const days = new Set([0, ...activeDays, ...activeDays.map((daysAgo) => daysAgo + 1)]);
  return [...days]
    .filter((daysAgo) => daysAgo <= oldest)
    .sort((a, b) => a - b)
    .map((daysAgo) => toEntry(daysAgo, isActive));
}

function toEntry(daysAgo: number, isActive: Record<number, true>): DayEntry {
  return isActive[daysAgo] ? { activeDay: true, daysAgo } : { breakDay: true, daysAgo };
}
