import { prodWrap } from '@/state/core/prodWrap';
import { getIfSavingIsOff } from './getIfSavingIsOff';
import type { UserObject } from './records/userObjects';
import { sendStoredObjects, storeChangedObjects } from './saveUserObjects';
import { scheduleSave } from './scheduledSaves';

const DELAY_MS = 350;

/** Saves changed progress. Call this after every change. The objects are on the device when it returns. */
export function saveUserObjectsInABit(objects: UserObject | UserObject[], ms?: number): void {
  if (!objects) throw new Error('59f3391f83');
  if (getIfSavingIsOff()) return;
  // Stored first, because the app can end at any moment
  prodWrap(() => {
    const list = storeChangedObjects(objects);
    scheduleSave(() => sendStoredObjects(list), ms || DELAY_MS);
  }, 'saveUserObjectsInABit');
}
