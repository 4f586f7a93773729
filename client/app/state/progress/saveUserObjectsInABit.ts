import { prodWrap } from '@/state/core/prodWrap';
import { addNewOrUpdatedUserObjectsToState } from './addNewOrUpdatedUserObjectsToState';
import { storeUntilSaved } from './device/unsavedObjects';
import { getIfSavingIsOff } from './getIfSavingIsOff';
import type { UserObject } from './records/userObjects';
import { saveUserObjects } from './saveUserObjects';
import { cancelScheduledSaves, scheduleSave } from './scheduledSaves';

const DELAY_MS = 350;

/** To be called after every change of what a learner did. The objects are on the device when this returns. */
export function saveUserObjectsInABit(objects: UserObject | UserObject[], ms?: number): void {
  if (!objects) throw new Error('59f3391f83');
  if (getIfSavingIsOff()) return;
  // Before anything else happens: the whole state can be written, or the app can end, at any moment
  prodWrap(() => {
    addNewOrUpdatedUserObjectsToState(objects);
    storeUntilSaved([objects].flat());
  }, 'saveUserObjectsInABit');
  scheduleSave(() => saveUserObjects(objects), ms || DELAY_MS);
}

/** For the log-out: none of the waiting saves may reach the next learner. */
export const cancelScheduledSaveUserObjects = cancelScheduledSaves;
