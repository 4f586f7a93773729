import { documentFiles } from '@/platform/files';
import { getItem, removeItem, setItem } from '@/state/storage/keyValueStore';
import { getUserObjectsStorageKey } from './getUserObjectsStorageKey';
import { giveClassToUserObjects, type StoredUserObjects, type UserObjects } from './giveClassToUserObjects';
import { mergeLocalAndServerObj } from './mergeLocalAndServerObj';
import { isRecord, type StoredRecord } from './storedRecord';
import { readUnsavedObjects } from './unsavedObjects';

export async function fetchUserObjectsFromAsyncStorage(): Promise<UserObjects | null> {
  return readUserObjectsOfDevice();
}

/**
 * All progress that the device holds. It is stored twice; what only one of the two copies knows is added, and one that
 * can't be read is set aside.
 */
export function readUserObjectsOfDevice(): UserObjects | null {
  const text = getItem(getUserObjectsStorageKey());
  const stored = readKeyValueCopy(text);
  const fromFile = readFileCopy(text);
  const unsaved = readUnsavedObjects();
  const latest = stored ?? fromFile ?? (unsaved.length > 0 ? {} : null);
  if (!latest) return null;
  return mergeFileSystemAndAsyncStorageObjects(
    giveClassToUserObjects(replaceByUnsaved(latest, unsaved)),
    stored && fromFile && giveClassToUserObjects(fromFile),
  );
}

function readKeyValueCopy(text: string | null): StoredUserObjects | null {
  if (!text) return null;
  try {
    return parse(text);
  } catch (error) {
    report('fetchUserObjectsFromAsyncStorage', error);
    setAside(text);
    return null;
  }
}

function setAside(text: string): void {
  const key = getUserObjectsStorageKey();
  removeItem(key);
  try {
    setItem(`${key}_unreadable`, text);
  } catch (error) {
    report('fetchUserObjectsFromAsyncStorage', error);
  }
}

/** Nothing when the copy says the same as the first one. */
function readFileCopy(textOfFirstCopy: string | null): StoredUserObjects | null {
  try {
    const text = documentFiles.read(`${getUserObjectsStorageKey()}.json`);
    return text && text !== textOfFirstCopy ? parse(text) : null;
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

/** Objects that were stored by themselves are newer than those in the long text. */
function replaceByUnsaved(stored: StoredUserObjects, unsaved: StoredRecord[]): StoredUserObjects {
  const replace = (records: StoredRecord[] | null | undefined, objectType: string, idField: string) => {
    const newer = unsaved.filter((record) => record?.objectType === objectType);
    const ids = new Set(newer.map((record) => record[idField]));
    return [...(records ?? []).filter((record) => !ids.has(record?.[idField])), ...newer];
  };
  return {
    languageUnitHistoryObjects: replace(stored.languageUnitHistoryObjects, 'LanguageUnitHistory', 'luId'),
    lessonHistoryObjects: replace(stored.lessonHistoryObjects, 'LessonHistory', 'lessonId'),
    statsObject: unsaved.find((record) => record?.objectType === 'Stats') ?? stored.statsObject,
  };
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
