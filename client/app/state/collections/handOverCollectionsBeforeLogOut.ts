import { gState } from '@/state/core/gState';
import { getUserIds } from '@/state/progress/device/keptProgress';
import { getItem, removeItem, setItem } from '@/state/storage/keyValueStore';
import type { Collection } from './Collection';
import { fetchCollectionsForUser_AsyncStorage } from './fetchCollectionsForUser_AsyncStorage';
import { persistUserCollections_AsyncStorage, sendUnsentCollections } from './persistUserCollection';
import { readCollection } from './readCollection';
import { getIdsOfUnsentCollections, markAsUnsent } from './unsentCollections';

const LONGEST_WAIT_MS = 5000;

const getKey = (userId: string) => `unsentCollections_${userId}`;

/**
 * Sends what the server lacks, while the log-in still holds. What can't be sent stays on the device under the learner's
 * address until they log in again, and so does everything when the server no longer knows the log-in. Never fails.
 */
export async function handOverCollectionsBeforeLogOut(hasExpired = false): Promise<void> {
  try {
    if (!gState.authToken) return;
    const left = hasExpired ? getCollectionsOfDevice() : await sendCollections();
    const [userId] = getUserIds();
    if (!userId || left.length === 0) return;
    const unsentIds = getIdsOfUnsentCollections();
    const records = left.map((collection) => ({
      ...collection.getObjForJSON(),
      wasSent: !unsentIds.includes(collection.getId()),
    }));
    setItem(getKey(userId), JSON.stringify(records));
  } catch (error) {
    report('handOverCollectionsBeforeLogOut', error);
  }
}

function getCollectionsOfDevice(): Collection[] {
  fetchCollectionsForUser_AsyncStorage();
  return [...gState.myCollections.values()];
}

/** Gives those that the server has not taken. */
async function sendCollections(): Promise<Collection[]> {
  if (getIdsOfUnsentCollections().length === 0) return [];
  await Promise.race([
    sendUnsentCollections(),
    new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT_MS)),
  ]);
  return getIdsOfUnsentCollections().flatMap((id) => gState.myCollections.get(id) ?? []);
}

/** Takes back what an earlier log-out of this learner had to keep. What was unsent is newer than what the server has. */
export function takeBackKeptCollections(): void {
  for (const key of getUserIds().map(getKey)) {
    const text = getItem(key);
    if (!text) continue;
    try {
      for (const record of JSON.parse(text)) {
        const collection = readCollection(record, true);
        gState.myCollections.set(collection.getId(), collection);
        if (!record.wasSent) markAsUnsent(collection.getId());
      }
      persistUserCollections_AsyncStorage();
    } catch (error) {
      report('takeBackKeptCollections', error);
    }
    removeItem(key);
  }
}
