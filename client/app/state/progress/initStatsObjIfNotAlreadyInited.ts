import { gState } from '@/state/core/gState';
import { Stats } from './Stats';
import { saveStatsObj } from './saveStatsObj';

export function initStatsObjIfNotAlreadyInited(): void {
  try {
    if (gState.statsObject) return;
    gState.statsObject = new Stats();
    saveStatsObj();
  } catch (error) {
    report('initStatsObjIfNotAlreadyInited', error);
  }
}
