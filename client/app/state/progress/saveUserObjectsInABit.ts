import { getIfSavingIsOff, saveUserObjects } from './saveUserObjects';
import { cancelScheduledSaves, scheduleSave } from './scheduledSaves';
import { storeUntilSaved } from './unsavedObjects';
import type { UserObject } from './userObjects';

const DELAY_MS = 350;

/** To be called after every change of what a learner did. The objects are on the device when this returns. */
export function saveUserObjectsInABit(objects: UserObject | UserObject[], ms?: number): void {
  if (!objects) throw new Error('59f3391f83');
  if (getIfSavingIsOff()) return;
  storeUntilSaved([objects].flat());
  scheduleSave(() => saveUserObjects(objects), ms || DELAY_MS);
}

/** For the log-out: none of the waiting saves may reach the next learner. */
export const cancelScheduledSaveUserObjects = cancelScheduledSaves;
