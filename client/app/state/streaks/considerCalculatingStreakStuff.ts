import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { secondaryStorage } from '@/state/storage/secondaryStorage';
import { getStartOfStreakDay } from '@/state/time/streakDays';
import { calculateDaysAgoActiveObj } from './activeDays';
import { calculateStreakArr, calculateStreakArrFullHistory } from './calculateStreakArr';
import { calculateStreakCountAndRecord } from './calculateStreakCountAndRecord';

/** What the latest calculation stood on. */
let latestBasis: unknown[] = [];

/** Calculates the streak anew when a new day has begun, something was finished, or somebody else is logged in. */
export function considerCalculatingStreakStuff(): void {
  const basis = getBasis();
  const { streakCount, streakArr, daysAgoActiveObj } = gState;
  const isKnown = streakCount !== null && streakArr !== null && daysAgoActiveObj !== null;
  if (isKnown && basis.every((value, index) => value === latestBasis[index])) return;
  calculateStreakStuff();
  latestBasis = basis;
}

function getBasis(): unknown[] {
  const { authToken, userEmail, userPhoneNumber, lastCompletedLesson, lastCompletedRepCompletion } = gState;
  return [
    getStartOfStreakDay(),
    authToken ? userEmail || userPhoneNumber : null,
    lastCompletedLesson,
    lastCompletedRepCompletion,
    // Who takes the same lesson every day has finished something too
    secondaryStorage.getValueCount('STREAK_MS'),
  ];
}

export function calculateStreakStuff(): void {
  gState.daysAgoActiveObj = calculateDaysAgoActiveObj();
  gState.streakArr = calculateStreakArr();
  gState.streakArrFullHistory = calculateStreakArrFullHistory();
  calculateStreakCountAndRecord();
}

/** For the return to an app that was left open: what it shows may be yesterday's. */
export function refreshStreak(): void {
  const { daysAgoActiveObj } = gState;
  considerCalculatingStreakStuff();
  if (gState.daysAgoActiveObj !== daysAgoActiveObj) notify('Update HomePage');
}
