import { specifyThatObjectsShouldBeUpdatedToServer } from '@/state/progress/exchange/pushQueue';
import type { StorableObject } from '@/state/progress/records/userObjects';
import { takeUnreadRecords } from './progressOfOtherTabs';
import { markAsUnsent, storeRecord } from './storedRecords';

/**
 * What a learner did is on the device, and waits for the server, before anything else happens to it. Gives whether all of
 * it is.
 */
export function storeAtOnce(objects: StorableObject[]): boolean {
  takeUnreadRecords(objects.map((object) => object.getId()));
  const areStored = objects.map(store);
  specifyThatObjectsShouldBeUpdatedToServer(objects);
  return areStored.every(Boolean);
}

function store(object: StorableObject): boolean {
  try {
    const isMarked = markAsUnsent(object.getId());
    return storeRecord(object.getId(), JSON.stringify(object)) && isMarked;
  } catch (error) {
    report('storeAtOnce', error);
    return false;
  }
}
