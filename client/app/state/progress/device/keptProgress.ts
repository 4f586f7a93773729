import { gState } from '@/state/core/gState';
import { mergeIntoState } from '@/state/progress/merging/mergeIntoState';
import {
  giveClassToUserObject,
  setAsideWithoutContent,
} from '@/state/progress/records/giveClassToUserObjects';
import type { StoredRecord } from '@/state/progress/records/storedRecord';
import { getItem, removeItem, setItem } from '@/state/storage/keyValueStore';
import { getUserObjectsStorageKey } from './getUserObjectsStorageKey';
import { saveUserObjectsToAsyncStorageInABit } from './saveUserObjectsToAsyncStorageInABit';
import { storeUntilSaved } from './unsavedObjects';

/**
 * At a start with an expired log-in, only the stored user info still tells whose progress this is, and when that was
 * never fetched, the address with which they logged in. The address comes first: a server that has lost its database
 * gives the learner another id.
 */
export function getUserIds(): string[] {
  const { userId, userEmail, userPhoneNumber, emailGivenInAuthFlow } = gState;
  const stored = readStoredUserInfo();
  const ids = [
    userEmail ?? stored.email ?? emailGivenInAuthFlow,
    userId ?? stored.userId,
    userPhoneNumber ?? stored.phoneNumber,
  ];
  return ids.filter(Boolean).map((id) => String(id).toLowerCase());
}

function readStoredUserInfo(): StoredRecord {
  try {
    return JSON.parse(getItem('userInfoObjectStr') ?? '') ?? {};
  } catch {
    return {};
  }
}

function getKey(userId: string): string {
  return `unsentProgress_${userId}`;
}

/** Keeps what the server may lack on the device, over a log-out, until the same learner logs in again. */
export function keepProgress(objects: StoredRecord[]): void {
  const userId = getUserIds()[0];
  if (!userId) throw new Error('Nobody knows whose progress this is');
  const text = JSON.stringify([...readKept(getKey(userId)), ...objects]);
  try {
    setItem(getKey(userId), text);
  } catch {
    // The store is full. The log-out removes the long text anyway, and its room is enough
    removeItem(getUserObjectsStorageKey());
    setItem(getKey(userId), text);
  }
}

function readKept(key: string): StoredRecord[] {
  const text = getItem(key);
  if (!text) return [];
  try {
    const records = JSON.parse(text);
    if (Array.isArray(records)) return records;
    throw new Error('The kept progress is no list');
  } catch (error) {
    report('readKept', error);
    setItem(`${key}_unreadable`, text);
    return [];
  }
}

/** Merges what an earlier log-out of this learner had to keep, and queues it for the server. */
export function takeBackKeptProgress(): void {
  for (const key of getUserIds().map(getKey)) {
    const kept = readKept(key)
      .filter((record) => !setAsideWithoutContent(record))
      .map(giveClassToUserObject)
      .filter((object) => object !== undefined);
    if (kept.length > 0) {
      const live = [...new Set(kept.map(mergeIntoState))];
      saveUserObjectsToAsyncStorageInABit();
      // On a full device it stays, and is merged again the next time
      if (!storeUntilSaved(live)) continue;
    }
    removeItem(key);
  }
}
