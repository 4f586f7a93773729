import { mergeIntoState } from '@/state/progress/merging/mergeIntoState';
import {
  giveClassToUserObject,
  setAsideWithoutContent,
} from '@/state/progress/records/giveClassToUserObjects';
import type { StoredRecord } from '@/state/progress/records/storedRecord';
import type { StorableObject } from '@/state/progress/records/userObjects';
import { keepOverLogOut, takeBackKept } from '@/state/storage/keptOverLogOut';
import { makeRoom } from '@/state/storage/makeRoom';
import { storeAtOnce } from './storeAtOnce';
import { removeRecord } from './storedRecords';

/** Keeps what the server may lack over a log-out. Gives whether there was room for all of it. */
export async function keepProgress(getObjects: () => StorableObject[]): Promise<boolean> {
  if (getObjects().every(keep)) return true;
  await makeRoom();
  // Each takes the place of what is stored of it now, and the learner may have learned more meanwhile
  return getObjects().every((object) => {
    const isKept = keep(object);
    if (isKept) removeRecord(object.getId());
    return isKept;
  });
}

function keep(object: StorableObject): boolean {
  return keepOverLogOut('unsentProgress', object.getId(), object);
}

/** Merges what an earlier log-out of this learner had to keep, and queues it for the server. */
export function takeBackKeptProgress(): void {
  takeBackKept('unsentProgress', (records) => {
    const objects = new Set(records.map(takeBack).filter((object) => object !== null));
    // On a full device it stays, and is merged again the next time
    return storeAtOnce([...objects]);
  });
}

function takeBack(record: StoredRecord): StorableObject | null {
  const objectWithoutContent = setAsideWithoutContent(record);
  if (objectWithoutContent) return objectWithoutContent;
  const object = giveClassToUserObject(record);
  return object ? mergeIntoState(object) : null;
}
