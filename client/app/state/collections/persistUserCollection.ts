import { gState } from '@/state/core/gState';
import { storeOnDevice } from '@/state/progress/device/storeOnDevice';
import { getIfSavingIsOff } from '@/state/progress/getIfSavingIsOff';
import type { Collection } from './Collection';
import { fetchCollectionsForUser_AsyncStorage } from './fetchCollectionsForUser_AsyncStorage';
import { requestForUser } from './requestForUser';
import { getUnsentCollections, markAsSent, markAsUnsent } from './unsentCollections';

/** Saves one of the learner's collections on the device and on the server. Call it after every change. */
export function persistUserCollection(collection: Collection): void {
  persistUserCollections_AsyncStorage();
  persistUserCollection_Server(collection);
}

export function persistUserCollections_AsyncStorage(): boolean {
  // Another browser tab may have created one
  fetchCollectionsForUser_AsyncStorage();
  const records = [...gState.myCollections].map(([id, collection]) => [id, collection.getObjForJSON()]);
  return storeOnDevice('myCollections', JSON.stringify(Object.fromEntries(records)));
}

/** Sends a collection to the server. If that fails, it is sent after the next launch or log-in. */
export async function persistUserCollection_Server(collection: Collection): Promise<void> {
  if (getIfSavingIsOff()) return;
  markAsUnsent(collection.getId());
  let sent: ReturnType<Collection['getObjForJSON']>;
  return requestForUser({
    label: 'persistUserCollection_Server',
    path: '/api/createOrUpdateCollection',
    getBody: () => {
      sent = collection.getObjForJSON();
      return { collection: sent };
    },
    onReply: (reply) => {
      // Wi-Fi log-in pages reply to requests, too
      if (reply !== 'Success') throw new Error('The server has not taken the collection');
      const hasChangedSince = JSON.stringify(collection.getObjForJSON()) !== JSON.stringify(sent);
      if (!hasChangedSince) markAsSent(collection.getId());
    },
  });
}

export async function sendUnsentCollections(): Promise<void> {
  await Promise.all(getUnsentCollections().map(persistUserCollection_Server));
}
