import { gState } from '@/state/core/gState';
import { considerCalculatingStreakStuff } from './considerCalculatingStreakStuff';
import { getStreakCount } from './getStreakCount';

/** Sets `streakWasJustExtended` after a lesson or practice session, compared with the streak at its start. */
export function updateStreakWasJustExtended(): void {
  considerCalculatingStreakStuff();
  const { streakCountOnEnter } = gState;
  if (typeof streakCountOnEnter !== 'number') return;
  gState.streakWasJustExtended = getStreakCount() > streakCountOnEnter;
}
