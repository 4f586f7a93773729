import { gState } from '@/state/core/gState';
import { considerCalculatingStreakStuff } from '@/state/streaks/considerCalculatingStreakStuff';
import { getTimeOnDay } from '@/state/time/calendar';
import { getNumberOfDaysAgo } from '@/state/time/streakDays';

/** A single missed day does not end a streak. */
const DAYS_TO_LIVE = 2;
const NOON = 12;

/**
 * Days from the last one that counts for the streak to the day of a reminder. A lesson after midnight counts for the
 * evening before, and one that was only begun for no day at all.
 */
function getDaysSinceStreakDay(daysFromNow: number): number {
  considerCalculatingStreakStuff();
  const lastDay = gState.streaks?.at(-1)?.end_daysAgo ?? Number.POSITIVE_INFINITY;
  return lastDay - getNumberOfDaysAgo(getTimeOnDay(new Date(), daysFromNow, NOON).getTime());
}

/** Whether the learner can still save the streak on that day. */
export function getIfStreakLivesOn(daysFromNow: number | undefined): boolean {
  return daysFromNow === undefined || getDaysSinceStreakDay(daysFromNow) <= DAYS_TO_LIVE;
}

/** Whether a lesson on that day makes the streak longer by one. After a missed day, that day counts too. */
export function getIfStreakGrowsByOneOn(daysFromNow: number | undefined): boolean {
  return daysFromNow === undefined || getDaysSinceStreakDay(daysFromNow) === 1;
}
