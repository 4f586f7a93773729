import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { rememberLogIn } from '@/state/progress/rememberLogIn';
import type { Collection } from './Collection';
import {
  addFavourites,
  fetchCollectionsForUser_AsyncStorage,
  subscribeToCollectionsOfOtherTabs,
} from './fetchCollectionsForUser_AsyncStorage';
import { mergeCollectionRecords } from './mergeCollectionRecords';
import { persistUserCollections_AsyncStorage, sendUnsentCollections } from './persistUserCollection';
import { requestForUser } from './requestForUser';
import { persistFavourites, sendFavourite } from './setOrRemoveAsFavourite';
import { markAsUnsent } from './unsentCollections';

/**
 * Loads the learner's own and favourite collections: first from the device, then from the server. Called at each
 * launch and log-in, and when the app returns to the foreground.
 */
export async function fetchCollectionsForUser(): Promise<void> {
  if (gState.collectionsAreFetching) return;
  gState.collectionsAreFetching = true;
  const logInHolds = rememberLogIn();
  subscribeToCollectionsOfOtherTabs();
  fetchCollectionsForUser_AsyncStorage();
  await fetchCollectionsForUser_serverCall();
  if (!logInHolds()) return;
  gState.collectionsHaveBeenFetched = true;
  gState.collectionsAreFetching = false;
  notify('fetchCollectionsForUser finished');
}

export function fetchCollectionsForUser_serverCall(): Promise<void> {
  return requestForUser({
    label: 'fetchCollectionsForUser',
    path: '/api/fetchCollectionsForUser',
    onReply: (reply) => {
      const { myCollections, subscribedCollections, subscribedCollectionSlugs } = Object(reply);
      if (Array.isArray(myCollections)) mergeOwnFromServer(myCollections);
      if (Array.isArray(subscribedCollections))
        mergeCollectionRecords('server', subscribedCollections, false);
      if (Array.isArray(subscribedCollectionSlugs)) mergeFavouritesFromServer(subscribedCollectionSlugs);
      // Stored for offline launches
      persistUserCollections_AsyncStorage();
      sendUnsentCollections();
    },
  });
}

/** Merges the server's records. Marks collections as unsent that differ there, or that the server has lost. */
function mergeOwnFromServer(records: unknown[]): void {
  const toText = (collection?: Collection) => JSON.stringify(collection?.getObjForJSON());
  const textsOfServer = new Map(
    mergeCollectionRecords('server', records, true).map((copy) => [copy.getId(), toText(copy)]),
  );
  for (const [id, collection] of gState.myCollections)
    if (toText(collection) !== textsOfServer.get(id)) markAsUnsent(id);
}

/** Merges favourites from the server with those that any device has added or removed. Sends what the server lacks. */
function mergeFavouritesFromServer(idsOfServer: unknown[]): void {
  addFavourites([...idsOfServer, ...Object.keys(gState.statsObject?.collectionFaves ?? {})]);
  gState.subscribedCollectionSlugs = gState.subscribedCollectionSlugs.filter(
    (id) => !gState.statsObject?.getIfFavouriteWasRemoved(id),
  );
  persistFavourites();
  for (const id of gState.subscribedCollectionSlugs) if (!idsOfServer.includes(id)) sendFavourite(id);
}
