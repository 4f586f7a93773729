import { gState } from '@/state/core/gState';
import { saveStatsObjInABit } from '@/state/progress/saveStatsObj';

const SAVE_DELAY_MS = 3000;

/** Stores a named checkpoint in the learner's statistics, for developers. */
export function logCheckpoint(name: string, value: unknown): void {
  try {
    if (!gState.statsObject) return;
    gState.statsObject.setCheckpoint(name, value);
    saveStatsObjInABit(SAVE_DELAY_MS);
  } catch (error) {
    reportLocal('08413979c5', error);
  }
}

globalThis.logCheckpoint = logCheckpoint;
