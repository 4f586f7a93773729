import { build } from '@/platform/device/build';
import { gState } from '@/state/core/gState';
import {
  addToPushQueue,
  specifyThatObjectsShouldBeUpdatedToServer,
} from '@/state/progress/exchange/pushQueue';
import type { StoredUserObjects } from '@/state/progress/records/giveClassToUserObjects';
import type { StoredRecord } from '@/state/progress/records/storedRecord';
import type { StorableObject } from '@/state/progress/records/userObjects';
import { getAllKeys, getItem, removeItem, setItem } from '@/state/storage/keyValueStore';

/** Without it, the keys would be those under which early versions of the app left objects behind. */
const KEY_PREFIX = 'unsaved_';
/** How often each object was stored by itself since everything was last saved. */
const writeCounts = new Map<string, number>();
/** Saved with everything, but stored by themselves too until the server has them: a browser keeps no file beside its store. */
const secondCopies = new Set<string>();

/**
 * The text of all progress is long and takes a while to write. Until then each changed object is stored by itself: what a
 * learner did is on the device, and waits for the server, before anything else happens to it. Gives whether all of it is.
 */
export function storeUntilSaved(objects: StorableObject[]): boolean {
  let areStored = true;
  for (const object of objects) {
    try {
      const id = object.getId();
      setItem(KEY_PREFIX + id, JSON.stringify(object));
      secondCopies.delete(id);
      writeCounts.set(id, (writeCounts.get(id) ?? 0) + 1);
    } catch (error) {
      areStored = false;
      report('storeUntilSaved', error);
    }
  }
  specifyThatObjectsShouldBeUpdatedToServer(objects);
  return areStored;
}

function getUnsavedIds(): string[] {
  return getAllKeys()
    .filter((key) => key.startsWith(KEY_PREFIX))
    .map((key) => key.slice(KEY_PREFIX.length));
}

/** What an earlier run could not save any more, and has perhaps not sent. */
export function readUnsavedObjects(): StoredUserObjects | null {
  const records: StoredRecord[] = [];
  for (const id of getUnsavedIds()) {
    try {
      const record = JSON.parse(getItem(KEY_PREFIX + id) ?? '');
      addToPushQueue(id, record);
      records.push(record);
      if (!writeCounts.has(id)) writeCounts.set(id, 0);
    } catch (error) {
      report('readUnsavedObjects', error);
      removeItem(KEY_PREFIX + id);
    }
  }
  if (records.length === 0) return null;
  const ofType = (name: string) => records.filter(({ objectType }) => objectType === name);
  return {
    languageUnitHistoryObjects: ofType('LanguageUnitHistory'),
    lessonHistoryObjects: ofType('LessonHistory'),
    statsObject: ofType('Stats')[0],
  };
}

/** To be called before everything is written. The function that it gives removes what has not changed since. */
export function startSavingObjects(): () => void {
  const countsAtStart = [...writeCounts];
  return () => {
    for (const [id, count] of countsAtStart) {
      if (writeCounts.get(id) !== count) continue;
      if (build.isWeb && getIfUnsent(id)) secondCopies.add(id);
      else forget(id);
    }
  };
}

const getIfUnsent = (id: string) => Object.hasOwn(gState.objectsToBePushedToServer, id);

export function forgetSentCopies(): void {
  for (const id of secondCopies) if (!getIfUnsent(id)) forget(id);
}

/** For a store that is full. */
export function forgetSecondCopies(): void {
  for (const id of secondCopies) forget(id);
}

export function forgetUnsavedObjects(): void {
  for (const id of getUnsavedIds()) forget(id);
}

function forget(id: string): void {
  writeCounts.delete(id);
  secondCopies.delete(id);
  removeItem(KEY_PREFIX + id);
}
