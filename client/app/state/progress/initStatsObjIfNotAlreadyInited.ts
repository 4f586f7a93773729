import { gState } from '@/state/core/gState';
import { addUserObjectsToState } from './addUserObjectsToState';
import { readUserObjectsOfDevice } from './device/fetchUserObjectsFromAsyncStorage';
import { Stats } from './records/Stats';
import { saveStatsObj } from './saveStatsObj';

/** Creates missing statistics, after reading the device's progress, which empty ones would overwrite. */
export function initStatsObjIfNotAlreadyInited(): void {
  try {
    if (gState.statsObject) return;
    const found = readUserObjectsOfDevice();
    if (found) addUserObjectsToState(found);
    if (gState.statsObject) return;
    gState.statsObject = new Stats();
    saveStatsObj();
  } catch (error) {
    report('initStatsObjIfNotAlreadyInited', error);
  }
}
