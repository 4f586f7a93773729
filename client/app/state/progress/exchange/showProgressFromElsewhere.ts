import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';

/** Brings up to date what shows or counts finished lessons, after some have come from the server or from another tab. */
export function showProgressFromElsewhere(): void {
  gState.streakCount = null;
  gState.streakArr = null;
  gState.streakArrFullHistory = null;
  gState.daysAgoActiveObj = null;
  globalThis.considerCalculatingStreakStuff?.();
  notify('Update HomePage');
}
