import { getAllKeys, getItem, removeItem, setItem } from '@/state/storage/keyValueStore';
import type { StoredRecord } from './storedRecord';
import type { UserObject } from './userObjects';

/**
 * The text of all progress is long and takes a while to write. Until then each changed object is stored by itself, under
 * its id: what a learner did is on the device before anything else happens to it.
 */
const writeCounts = new Map<string, number>();
/** Those that the stored queue for the server does not name yet. */
const idsToQueue = new Set<string>();
const KEY_PATTERN = /^(StatsObj$|LH_|LUH_)/;

export function storeUntilSaved(objects: UserObject[]): void {
  for (const object of objects) {
    try {
      const id = object.getId();
      if (!KEY_PATTERN.test(id)) throw new Error(`No progress object: ${id}`);
      setItem(id, JSON.stringify(object));
      writeCounts.set(id, (writeCounts.get(id) ?? 0) + 1);
      idsToQueue.add(id);
    } catch (error) {
      report('storeUntilSaved', error);
    }
  }
}

export function getIdsToQueue(): string[] {
  return [...idsToQueue];
}

export function noteThatQueueNames(ids: Iterable<string>): void {
  for (const id of ids) idsToQueue.delete(id);
}

/** What an earlier run could not save any more. */
export function readUnsavedObjects(): StoredRecord[] {
  const records: StoredRecord[] = [];
  for (const id of getAllKeys().filter((key) => KEY_PATTERN.test(key))) {
    try {
      records.push(JSON.parse(getItem(id) ?? ''));
      if (writeCounts.has(id)) continue;
      writeCounts.set(id, 0);
      idsToQueue.add(id);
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
  for (const id of writeCounts.keys()) forget(id);
  idsToQueue.clear();
}

function forget(id: string): void {
  writeCounts.delete(id);
  removeItem(id);
}
