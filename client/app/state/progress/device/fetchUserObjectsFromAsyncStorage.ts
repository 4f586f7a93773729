import { documentFiles } from '@/platform/storage/files';
import { isRecord } from '@/state/basics/isRecord';
import { prodWrap } from '@/state/core/prodWrap';
import { noteThatHistoriesMustBeCompared } from '@/state/progress/exchange/historiesVersion';
import { mergeLocalAndServerObj } from '@/state/progress/merging/mergeLocalAndServerObj';
import {
  giveClassToUserObjects,
  type StoredUserObjects,
  type UserObjects,
} from '@/state/progress/records/giveClassToUserObjects';
import type { StoredRecord } from '@/state/progress/records/storedRecord';
import { getItem, removeItem, setItem } from '@/state/storage/keyValueStore';
import { getUserObjectsStorageKey } from './getUserObjectsStorageKey';
import { readUnsavedObjects } from './unsavedObjects';

export async function fetchUserObjectsFromAsyncStorage(): Promise<UserObjects | null> {
  return readUserObjectsOfDevice();
}

/** One of the two copies of all progress, as text and as what it says. */
interface Copy {
  text: string;
  objects: StoredUserObjects;
}

/**
 * All progress that the device holds. It is stored twice: what only the second copy knows is added, and a copy that can't
 * be read is replaced by the other one.
 */
export function readUserObjectsOfDevice(): UserObjects | null {
  const stored = readKeyValueCopy();
  const fromFile = readFileCopy(stored);
  if (!stored && fromFile) prodWrap(() => setItem(getUserObjectsStorageKey(), fromFile.text), 'restoreCopy');
  if (stored && !fromFile) prodWrap(() => documentFiles.write(getFileName(), stored.text), 'restoreCopy');
  // What is stored by itself is not all that the learner did
  if (!stored && !fromFile) noteThatHistoriesMustBeCompared();
  return [readUnsavedObjects(), stored?.objects, fromFile !== stored && fromFile?.objects]
    .map((objects) => (objects ? giveClassToUserObjects(objects) : null))
    .reduce(mergeFileSystemAndAsyncStorageObjects);
}

function getFileName(): string {
  return `${getUserObjectsStorageKey()}.json`;
}

function readKeyValueCopy(): Copy | null {
  const key = getUserObjectsStorageKey();
  const text = getItem(key);
  try {
    return text ? { text, objects: parse(text) } : null;
  } catch (error) {
    report('fetchUserObjectsFromAsyncStorage', error);
    removeItem(key);
    prodWrap(() => setItem(`${key}_unreadable`, text!), 'fetchUserObjectsFromAsyncStorage');
    return null;
  }
}

function readFileCopy(stored: Copy | null): Copy | null {
  try {
    const text = documentFiles.read(getFileName());
    if (text === stored?.text) return stored;
    return text ? { text, objects: parse(text) } : null;
  } catch (error) {
    report('fetchUserObjectsFromFileSystem', error);
    return null;
  }
}

function parse(text: string): StoredUserObjects {
  const stored = JSON.parse(text);
  if (!isRecord(stored)) throw new Error('The stored progress is no record');
  const { languageUnitHistoryObjects, lessonHistoryObjects, statsObject } = stored;
  return {
    languageUnitHistoryObjects: toList(languageUnitHistoryObjects),
    lessonHistoryObjects: toList(lessonHistoryObjects),
    statsObject: isRecord(statsObject) ? statsObject : null,
  };
}

function toList(value: unknown): StoredRecord[] {
  return Array.isArray(value) ? value : [];
}

/** The first copy is the newer one: the second adds what that lacks. */
export function mergeFileSystemAndAsyncStorageObjects(
  fromStore: UserObjects | null,
  fromFile: UserObjects | null,
): UserObjects | null {
  if (!fromStore || !fromFile) return fromStore ?? fromFile;
  try {
    return {
      statsObject:
        fromStore.statsObject || fromFile.statsObject
          ? mergeLocalAndServerObj(fromStore.statsObject, fromFile.statsObject)
          : null,
      lessonHistoryObjects: mergeById(fromStore.lessonHistoryObjects, fromFile.lessonHistoryObjects),
      languageUnitHistoryObjects: mergeById(
        fromStore.languageUnitHistoryObjects,
        fromFile.languageUnitHistoryObjects,
      ),
    };
  } catch (error) {
    report('mergeFileSystemAndAsyncStorageObjects', error);
    return fromStore;
  }
}

function mergeById<Item extends { getId(): string }>(
  fromStore: Item[] | null | undefined,
  fromFile: Item[] | null | undefined,
): Item[] | null | undefined {
  if (!fromStore || !fromFile) return fromStore ?? fromFile;
  const merged = new Map(fromStore.map((item) => [item.getId(), item]));
  for (const item of fromFile)
    merged.set(item.getId(), mergeLocalAndServerObj(merged.get(item.getId()), item));
  return [...merged.values()];
}
