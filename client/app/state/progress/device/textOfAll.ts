import { isRecord } from '@/state/basics/isRecord';
import { prodWrap } from '@/state/core/prodWrap';
import type { StoredUserObjects } from '@/state/progress/records/giveClassToUserObjects';
import type { StoredRecord } from '@/state/progress/records/storedRecord';
import type { StorableObject } from '@/state/progress/records/userObjects';
import { getItem, removeItem, setItem } from '@/state/storage/keyValueStore';
import { getUserObjectsStorageKey } from './getUserObjectsStorageKey';

export interface TextOfObject extends Pick<StorableObject, 'objectType'> {
  text: string;
}

/** An object that can't be written costs only itself. */
export function toTexts(
  objects: StorableObject[],
  toRecord = (object: StorableObject): object => object,
): TextOfObject[] {
  return objects.flatMap((object) => {
    try {
      return { objectType: object.objectType, text: JSON.stringify(toRecord(object)) };
    } catch (error) {
      report('saveUserObjectsToAsyncStorageInABit', error);
      return [];
    }
  });
}

/** All progress in one text. So phones keep their second copy, and earlier versions stored everything. */
export function joinTexts(texts: TextOfObject[]): string {
  const join = (type: StorableObject['objectType']) =>
    texts
      .filter(({ objectType }) => objectType === type)
      .map(({ text }) => text)
      .join();
  return `{"languageUnitHistoryObjects":[${join('LanguageUnitHistory')}],"lessonHistoryObjects":[${join('LessonHistory')}],"statsObject":${join('Stats') || null}}`;
}

export function parseTextOfAll(text: string): StoredUserObjects {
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

/** What this run has taken into the state of the text of an earlier version. */
let textTaken: string | null = null;

export function getIfOldTextIsLeft(): boolean {
  return getItem(getUserObjectsStorageKey()) !== null;
}

/** One that can't be read is set aside. */
export function takeOldText(): StoredUserObjects | null {
  const key = getUserObjectsStorageKey();
  const text = getItem(key);
  if (!text) return null;
  try {
    const objects = parseTextOfAll(text);
    textTaken = text;
    return objects;
  } catch (error) {
    report('fetchUserObjectsFromAsyncStorage', error);
    removeItem(key);
    prodWrap(() => setItem(`${key}_unreadable`, text), 'fetchUserObjectsFromAsyncStorage');
    return null;
  }
}

/**
 * To be called before everything is written. The function that it gives leaves only what is not stored by itself yet, and
 * nothing at the end. A text that has come since stays as it is: an earlier version may still run in another tab.
 */
export function startReplacingOldText(): (left: TextOfObject[]) => void {
  const key = getUserObjectsStorageKey();
  let replaced = textTaken;
  return (left) => {
    if (replaced === null || getItem(key) !== replaced) return;
    const text = left.length > 0 ? joinTexts(left) : null;
    if (text) setItem(key, text);
    else removeItem(key);
    replaced = text;
    textTaken = text;
  };
}
