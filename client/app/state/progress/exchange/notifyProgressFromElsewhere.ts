import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { considerCalculatingStreakStuff } from '@/state/streaks/considerCalculatingStreakStuff';

/** Updates everything that shows or counts finished lessons, after progress arrived from the server or another tab. */
export function notifyProgressFromElsewhere(): void {
  gState.streakCount = null;
  gState.streakArr = null;
  gState.streakArrFullHistory = null;
  gState.daysAgoActiveObj = null;
  considerCalculatingStreakStuff();
  notify('Update HomePage');
}
