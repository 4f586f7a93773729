import { gState } from '@/state/core/gState';
import { secondaryStorage } from '@/state/storage/secondaryStorage';
import { getNumberOfDaysAgo } from '@/state/time/streakDays';

/** Every finish that was seen since the app was started: a day once earned stays, whatever happens to the records. */
const timesOfThisRun = new Set<number>();

/** For the log-out: the next learner has a streak of their own. */
export function forgetActivityOfThisRun(): void {
  timesOfThisRun.clear();
}

/** The days on which the learner finished a lesson or a practice session. */
export function calculateDaysAgoActiveObj(): Record<number, true> {
  const { statsObject } = gState;
  const times = [
    ...(statsObject?.getLessonCompletionArr() ?? []).map((completion) => completion.getWhen()),
    ...(statsObject?.getRepSessionCompletions() ?? []).map((completion) => completion.getWhenCompleted()),
    ...secondaryStorage.getArr('STREAK_MS'),
  ];
  for (const time of times) if (time && Number.isFinite(Number(time))) timesOfThisRun.add(Number(time));

  const activeDays: Record<number, true> = {};
  for (const time of timesOfThisRun) activeDays[getNumberOfDaysAgo(time)] = true;
  return activeDays;
}

export function getDaysAgoActiveObj(): Record<number, true> {
  gState.daysAgoActiveObj ??= calculateDaysAgoActiveObj();
  return gState.daysAgoActiveObj;
}
