import { gState } from '@/state/core/gState';
import { considerCalculatingStreakStuff } from './considerCalculatingStreakStuff';

/** Returns the length of the current streak in days. */
export function getStreakCount(): number {
  if (!gState.streakCount) considerCalculatingStreakStuff();
  return gState.streakCount!;
}

/** Returns the length of the longest streak in days. */
export function getStreakCountRecord(): number {
  if (!gState.streakCountRecord) considerCalculatingStreakStuff();
  return gState.streakCountRecord!;
}
