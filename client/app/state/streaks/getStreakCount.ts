import { gState } from '@/state/core/gState';
import { considerCalculatingStreakStuff } from './considerCalculatingStreakStuff';

/** Days of the present streak. */
export function getStreakCount(): number {
  if (!gState.streakCount) considerCalculatingStreakStuff();
  return gState.streakCount!;
}

/** Days of the longest streak ever. */
export function getStreakCountRecord(): number {
  if (!gState.streakCountRecord) considerCalculatingStreakStuff();
  return gState.streakCountRecord!;
}
