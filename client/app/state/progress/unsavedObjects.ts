import { getAllKeys, getItem, removeItem, setItem } from '@/state/storage/keyValueStore';
import type { StoredRecord } from './storedRecord';
import type { UserObject } from './userObjects';

/**
 * The text of all progress is long and takes a while to write. Until then each changed object is stored by itself, under
 * its id: what a learner did is on the device before anything else happens to it.
 */
const writeCounts = new Map<string, number>();
const KEY_PATTERN = /^(StatsObj$|LH_|LUH_)/;

export function storeUntilSaved(objects: UserObject[]): void {
  for (const object of objects) {
    try {
      const id = object.getId();
      if (!KEY_PATTERN.test(id)) throw new Error(`No progress object: ${id}`);
      setItem(id, JSON.stringify(object));
      writeCounts.set(id, (writeCounts.get(id) ?? 0) + 1);
    } catch (error) {
      report('storeUntilSaved', error);
    }
  }
}

export function getIdsOfUnsavedObjects(): string[] {
  return [...writeCounts.keys()];
}

/** What an earlier run could not save any more. */
export function readUnsavedObjects(): StoredRecord[] {
  const records: StoredRecord[] = [];
  for (const id of getAllKeys().filter((key) => KEY_PATTERN.test(key))) {
    try {
      records.push(JSON.parse(getItem(id) ?? ''));
      if (!writeCounts.has(id)) writeCounts.set(id, 0);
    } catch (error) {
      report('readUnsavedObjects', error);
      removeItem(id);
    }
  }
  return records;
}

/** To be called before everything is written. The function that it gives removes what has not changed since. */
export function startSavingObjects(): () => void {
  const countsAtStart = [...writeCounts];
  return () => {
    for (const [id, count] of countsAtStart) if (writeCounts.get(id) === count) forget(id);
  };
}

export function forgetUnsavedObjects(): void {
  for (const id of getIdsOfUnsavedObjects()) forget(id);
}

function forget(id: string): void {
  writeCounts.delete(id);
  removeItem(id);
}
