import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { secondaryStorage } from '@/state/storage/secondaryStorage';
import { getStartOfStreakDay } from '@/state/time/streakDays';
import { calculateDaysAgoActiveObj } from './activeDays';
import { calculateStreakArr, calculateStreakArrFullHistory } from './calculateStreakArr';
import { calculateStreakCountAndRecord } from './calculateStreakCountAndRecord';

/** The inputs of the latest calculation. */
let latestBasis: unknown[] = [];

/** Recalculates the streak after a new day, a finish or a change of user. */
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
    // Repeated lessons count as finishes too
    secondaryStorage.getValueCount('STREAK_MS'),
  ];
}

export function calculateStreakStuff(): void {
  gState.daysAgoActiveObj = calculateDaysAgoActiveObj();
  gState.streakArr = calculateStreakArr();
  gState.streakArrFullHistory = calculateStreakArrFullHistory();
  calculateStreakCountAndRecord();
}

/** Updates the streak when the app returns to the foreground, maybe on another day. */
export function refreshStreak(): void {
  const { daysAgoActiveObj } = gState;
  considerCalculatingStreakStuff();
  if (gState.daysAgoActiveObj !== daysAgoActiveObj) notify('Update HomePage');
}
