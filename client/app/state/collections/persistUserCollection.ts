import { gState } from '@/state/core/gState';
import { storeOnDevice } from '@/state/progress/device/storeOnDevice';
import { getIfSavingIsOff } from '@/state/progress/getIfSavingIsOff';
import { askServerForUser } from './askServer';
import type { Collection } from './Collection';
import { fetchCollectionsForUser_AsyncStorage } from './fetchCollectionsForUser_AsyncStorage';
import { getUnsentCollections, markAsSent, markAsUnsent } from './unsentCollections';

/** Saves one of the learner's own collections after every change: at once on the device, then on the server. */
export function persistUserCollection(collection: Collection): void {
  persistUserCollections_AsyncStorage();
  persistUserCollection_Server(collection);
}

export function persistUserCollections_AsyncStorage(): boolean {
  // Another tab of the browser may have made one
  fetchCollectionsForUser_AsyncStorage();
  const records = [...gState.myCollections].map(([id, collection]) => [id, collection.getObjForJSON()]);
  return storeOnDevice('myCollections', JSON.stringify(Object.fromEntries(records)));
}

/** What can't be sent now is sent after the next start or log-in. */
export async function persistUserCollection_Server(collection: Collection): Promise<void> {
  if (getIfSavingIsOff()) return;
  markAsUnsent(collection.getId());
  let sent: ReturnType<Collection['getObjForJSON']>;
  return askServerForUser({
    label: 'persistUserCollection_Server',
    path: '/api/createOrUpdateCollection',
    getBody: () => {
      sent = collection.getObjForJSON();
      return { collection: sent };
    },
    onReply: (reply) => {
      // Whoever keeps a Wi-Fi answers too
      if (reply !== 'Success') throw new Error('The server has not taken the collection');
      const hasChangedSince = JSON.stringify(collection.getObjForJSON()) !== JSON.stringify(sent);
      if (!hasChangedSince) markAsSent(collection.getId());
    },
  });
}

export async function sendUnsentCollections(): Promise<void> {
  await Promise.all(getUnsentCollections().map(persistUserCollection_Server));
}
