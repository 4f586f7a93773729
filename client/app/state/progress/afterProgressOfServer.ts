import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { saveStatsObjInABit } from './saveStatsObj';

/** What shows or counts finished lessons is brought up to date after some have come from the server. */
export function updateAfterProgressOfServer(): void {
  gState.streakCount = null;
  gState.streakArr = null;
  gState.streakArrFullHistory = null;
  gState.daysAgoActiveObj = null;
  globalThis.considerCalculatingStreakStuff?.();
  saveStatsObjInABit();
  notify('Update HomePage');
}
