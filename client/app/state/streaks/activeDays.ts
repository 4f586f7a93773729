import { gState } from '@/state/core/gState';
import { secondaryStorage } from '@/state/storage/secondaryStorage';
import { getNumberOfDaysAgo } from '@/state/time/streakDays';

/** Times of all finishes since launch. They keep a day active even if the records are lost. */
const timesSinceLaunch = new Set<number>();

/** Clears the finishes at the log-out. */
export function clearActivitySinceLaunch(): void {
  timesSinceLaunch.clear();
}

/** Returns the days with a finished lesson or practice session, as days ago. */
export function calculateDaysAgoActiveObj(): Record<number, true> {
  const { statsObject } = gState;
  const times = [
    ...(statsObject?.getLessonCompletionArr() ?? []).map((completion) => completion.getWhen()),
    ...(statsObject?.getRepSessionCompletions() ?? []).map((completion) => completion.getWhenCompleted()),
    ...secondaryStorage.getArr('STREAK_MS'),
  ];
  for (const time of times) if (time && Number.isFinite(Number(time))) timesSinceLaunch.add(Number(time));

  const activeDays: Record<number, true> = {};
  for (const time of timesSinceLaunch) activeDays[getNumberOfDaysAgo(time)] = true;
  return activeDays;
}

export function getDaysAgoActiveObj(): Record<number, true> {
  gState.daysAgoActiveObj ??= calculateDaysAgoActiveObj();
  return gState.daysAgoActiveObj;
}
