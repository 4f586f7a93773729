import { gState } from '@/state/core/gState';
import { addUserObjectsToState } from './addUserObjectsToState';
import { readUserObjectsOfDevice } from './device/fetchUserObjectsFromAsyncStorage';
import { Stats } from './records/Stats';
import { saveStatsObj } from './saveStatsObj';

/**
 * From here on there are statistics. A start that could not wait for the progress to be loaded takes it from the device
 * now: empty statistics would be saved over those that are stored.
 */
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
