import { gState } from '@/state/core/gState';
import { getUserIds } from '@/state/progress/device/keptProgress';
import { getItem, removeItem, setItem } from '@/state/storage/keyValueStore';
import { persistUserCollections_AsyncStorage, sendUnsentCollections } from './persistUserCollection';
import { readCollection } from './readCollection';
import { getIdsOfUnsentCollections, markAsUnsent } from './unsentCollections';

const LONGEST_WAIT_MS = 5000;

const getKey = (userId: string) => `unsentCollections_${userId}`;

/**
 * Sends what the server lacks, while the log-in still holds. What can't be sent stays on the device under the learner's
 * id until they log in again. Never fails.
 */
export async function handOverCollectionsBeforeLogOut(): Promise<void> {
  try {
    if (!gState.authToken || getIdsOfUnsentCollections().length === 0) return;
    await Promise.race([
      sendUnsentCollections(),
      new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT_MS)),
    ]);
    const left = getIdsOfUnsentCollections().flatMap((id) => gState.myCollections.get(id) ?? []);
    const [userId] = getUserIds();
    if (!userId || left.length === 0) return;
    setItem(getKey(userId), JSON.stringify(left.map((collection) => collection.getObjForJSON())));
  } catch (error) {
    report('handOverCollectionsBeforeLogOut', error);
  }
}

/** Takes back what an earlier log-out of this learner had to keep. It is newer than what the server has. */
export function takeBackKeptCollections(): void {
  for (const key of getUserIds().map(getKey)) {
    const text = getItem(key);
    if (!text) continue;
    try {
      for (const record of JSON.parse(text)) {
        const collection = readCollection(record, true);
        gState.myCollections.set(collection.getId(), collection);
        markAsUnsent(collection.getId());
      }
      persistUserCollections_AsyncStorage();
    } catch (error) {
      report('takeBackKeptCollections', error);
    }
    removeItem(key);
  }
}
