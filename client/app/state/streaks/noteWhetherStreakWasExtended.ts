import { gState } from '@/state/core/gState';
import { considerCalculatingStreakStuff } from './considerCalculatingStreakStuff';
import { getStreakCount } from './getStreakCount';

/** After a lesson or a practice session: whether the streak is longer than when the learner entered it. */
export function noteWhetherStreakWasExtended(): void {
  considerCalculatingStreakStuff();
  const { streakCountOnEnter } = gState;
  if (typeof streakCountOnEnter !== 'number') return;
  gState.streakWasJustExtended = getStreakCount() > streakCountOnEnter;
}
