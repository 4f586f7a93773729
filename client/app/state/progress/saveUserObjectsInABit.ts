import { prodWrap } from '@/state/core/prodWrap';
import { getIfSavingIsOff } from './getIfSavingIsOff';
import type { UserObject } from './records/userObjects';
import { passOn, storeChangedObjects } from './saveUserObjects';
import { scheduleSave } from './scheduledSaves';

const DELAY_MS = 350;

/** To be called after every change of what a learner did. The objects are on the device when this returns. */
export function saveUserObjectsInABit(objects: UserObject | UserObject[], ms?: number): void {
  if (!objects) throw new Error('59f3391f83');
  if (getIfSavingIsOff()) return;
  // Before anything else happens: the whole state can be written, or the app can end, at any moment
  prodWrap(() => {
    const list = storeChangedObjects(objects);
    scheduleSave(() => passOn(list), ms || DELAY_MS);
  }, 'saveUserObjectsInABit');
}
