import { getAllKeys, getItem, removeItem, setItem } from '@/state/storage/keyValueStore';
import type { StoredUserObjects } from './giveClassToUserObjects';
import type { StoredRecord } from './storedRecord';
import type { UserObject } from './userObjects';

/**
 * The text of all progress is long and takes a while to write. Until then each changed object is stored by itself, under
 * its id: what a learner did is on the device before anything else happens to it.
 */
const writeCounts = new Map<string, number>();
/** Those that the stored queue for the server does not name yet. */
const idsToQueue = new Set<string>();
/** Without it, the keys would be those under which early versions of the app left objects behind. */
const KEY_PREFIX = 'unsaved_';

/** Gives whether all of them are on the device. */
export function storeUntilSaved(objects: UserObject[]): boolean {
  let areStored = true;
  for (const object of objects) {
    try {
      const id = object.getId();
      setItem(KEY_PREFIX + id, JSON.stringify(object));
      writeCounts.set(id, (writeCounts.get(id) ?? 0) + 1);
      idsToQueue.add(id);
    } catch (error) {
      areStored = false;
      report('storeUntilSaved', error);
    }
  }
  return areStored;
}

export function getIdsToQueue(): string[] {
  return [...idsToQueue];
}

export function noteThatQueueNames(ids: Iterable<string>): void {
  for (const id of ids) idsToQueue.delete(id);
}

function getUnsavedIds(): string[] {
  return getAllKeys()
    .filter((key) => key.startsWith(KEY_PREFIX))
    .map((key) => key.slice(KEY_PREFIX.length));
}

/** What an earlier run could not save any more. */
export function readUnsavedObjects(): StoredUserObjects | null {
  const records: StoredRecord[] = [];
  for (const id of getUnsavedIds()) {
    try {
      records.push(JSON.parse(getItem(KEY_PREFIX + id) ?? ''));
      if (writeCounts.has(id)) continue;
      writeCounts.set(id, 0);
      idsToQueue.add(id);
    } catch (error) {
      report('readUnsavedObjects', error);
      removeItem(KEY_PREFIX + id);
    }
  }
  const ofType = (name: string) => records.filter((record) => record?.objectType === name);
  return records.length === 0
    ? null
    : {
        languageUnitHistoryObjects: ofType('LanguageUnitHistory'),
        lessonHistoryObjects: ofType('LessonHistory'),
        statsObject: ofType('Stats')[0],
      };
}

/** To be called before everything is written. The function that it gives removes what has not changed since. */
export function startSavingObjects(): () => void {
  const countsAtStart = [...writeCounts];
  return () => {
    for (const [id, count] of countsAtStart) if (writeCounts.get(id) === count) forget(id);
  };
}

export function forgetUnsavedObjects(): void {
  for (const id of getUnsavedIds()) forget(id);
  idsToQueue.clear();
}

function forget(id: string): void {
  writeCounts.delete(id);
  removeItem(KEY_PREFIX + id);
}
