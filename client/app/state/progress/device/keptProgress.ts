import { mergeIntoState } from '@/state/progress/merging/mergeIntoState';
import {
  giveClassToUserObject,
  setAsideWithoutContent,
} from '@/state/progress/records/giveClassToUserObjects';
import type { StoredRecord } from '@/state/progress/records/storedRecord';
import type { StorableObject } from '@/state/progress/records/userObjects';
import { keepOverLogOut, takeBackKept } from '@/state/storage/keptOverLogOut';
import { getUserObjectsStorageKey } from './getUserObjectsStorageKey';
import { saveUserObjectsToAsyncStorageInABit } from './saveUserObjectsToAsyncStorageInABit';
import { storeUntilSaved } from './unsavedObjects';

/** Keeps what the server may lack over a log-out, which removes the text of all progress anyway. */
export function keepProgress(objects: StorableObject[]): Promise<void> {
  return keepOverLogOut('unsentProgress', objects, [getUserObjectsStorageKey()]);
}

/** Merges what an earlier log-out of this learner had to keep, and queues it for the server. */
export function takeBackKeptProgress(): void {
  takeBackKept('unsentProgress', (records) => {
    const objects = new Set(records.map(takeBack).filter((object) => object !== null));
    saveUserObjectsToAsyncStorageInABit();
    // On a full device it stays, and is merged again the next time
    return storeUntilSaved([...objects]);
  });
}

function takeBack(record: StoredRecord): StorableObject | null {
  const objectWithoutContent = setAsideWithoutContent(record);
  if (objectWithoutContent) return objectWithoutContent;
  const object = giveClassToUserObject(record);
  return object ? mergeIntoState(object) : null;
}
