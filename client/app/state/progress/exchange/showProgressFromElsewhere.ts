import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { considerCalculatingStreakStuff } from '@/state/streaks/considerCalculatingStreakStuff';

/** Brings up to date what shows or counts finished lessons, after some have come from the server or from another tab. */
export function showProgressFromElsewhere(): void {
  gState.streakCount = null;
  gState.streakArr = null;
  gState.streakArrFullHistory = null;
  gState.daysAgoActiveObj = null;
  considerCalculatingStreakStuff();
  notify('Update HomePage');
}
