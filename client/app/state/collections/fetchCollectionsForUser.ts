import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { rememberLogIn } from '@/state/progress/rememberLogIn';
import { askServerForUser } from './askServer';
import type { Collection } from './Collection';
import {
  addFavourites,
  fetchCollectionsForUser_AsyncStorage,
  followCollectionsOfOtherTabs,
} from './fetchCollectionsForUser_AsyncStorage';
import { takeBackKeptCollections } from './handOverCollectionsBeforeLogOut';
import { persistUserCollections_AsyncStorage, sendUnsentCollections } from './persistUserCollection';
import { readCollection } from './readCollection';
import { persistFavourites, sendFavourite } from './setOrRemoveAsFavourite';
import { getIdsOfUnsentCollections, markAsUnsent } from './unsentCollections';

/**
 * Loads the learner's own and favourite collections: those of the device at once, then what the server has. Called at
 * every start and log-in, and when the learner comes back to the open app.
 */
export async function fetchCollectionsForUser(): Promise<void> {
  if (gState.collectionsAreFetching) return;
  gState.collectionsAreFetching = true;
  const logInHolds = rememberLogIn();
  followCollectionsOfOtherTabs();
  fetchCollectionsForUser_AsyncStorage();
  takeBackKeptCollections();
  await fetchCollectionsForUser_serverCall();
  if (!logInHolds()) return;
  gState.collectionsHaveBeenFetched = true;
  gState.collectionsAreFetching = false;
  notify('fetchCollectionsForUser finished');
}

export function fetchCollectionsForUser_serverCall(): Promise<void> {
  return askServerForUser({
    label: 'fetchCollectionsForUser',
    path: '/api/fetchCollectionsForUser',
    onReply: (reply) => {
      const { myCollections, subscribedCollections, subscribedCollectionSlugs } = Object(reply);
      takeFromServer(gState.myCollections, myCollections, true);
      if (Array.isArray(myCollections)) queueWhatServerLacks(myCollections);
      takeFromServer(gState.subscribedCollections, subscribedCollections, false);
      if (Array.isArray(subscribedCollectionSlugs)) takeFavouritesFromServer(subscribedCollectionSlugs);
      // For the next start without a connection
      persistUserCollections_AsyncStorage();
      sendUnsentCollections();
    },
  });
}

function takeFromServer(collections: Map<string, Collection>, records: unknown, isOwn: boolean): void {
  if (!Array.isArray(records)) return;
  const unsentIds = new Set(getIdsOfUnsentCollections());
  for (const record of records) {
    try {
      const ofServer = { idArrOfServer: record.idArr, versionOfServer: record.version };
      const collection = readCollection({ ...record, ...ofServer }, isOwn);
      const id = collection.getId();
      const known = collections.get(id);
      if (!known) collections.set(id, collection);
      else if (isOwn && (known.versionOfServer ?? 0) > record.version) {
        // It has lost what came later. Nobody knows any more who took out what, so everything that either has stays
        Object.assign(known, { idArrOfServer: [], versionOfServer: record.version });
        known.takeSignsOfServer(collection.idArrOfServer ?? []);
        markAsUnsent(id);
      }
      // Who shows it goes on with the same object
      else if (!unsentIds.has(id)) Object.assign(known, collection);
      else known.takeSignsOfServer(collection.idArrOfServer ?? []);
    } catch (error) {
      report('fetchCollectionsForUser', error);
    }
  }
}

/** Nobody can delete a collection. One that the server once had was lost there. */
function queueWhatServerLacks(records: { id?: unknown; slug?: unknown }[]): void {
  const idsOfServer = new Set(records.map((record) => record?.id ?? record?.slug));
  for (const [id, { idArrOfServer }] of gState.myCollections)
    if (idArrOfServer && !idsOfServer.has(id)) markAsUnsent(id);
}

/** What the learner has chosen or taken out on any device counts, also where the server never heard of it. */
function takeFavouritesFromServer(idsOfServer: unknown[]): void {
  addFavourites([...idsOfServer, ...Object.keys(gState.statsObject?.collectionFaves ?? {})]);
  gState.subscribedCollectionSlugs = gState.subscribedCollectionSlugs.filter(
    (id) => !gState.statsObject?.getIfFavouriteWasRemoved(id),
  );
  persistFavourites();
  for (const id of gState.subscribedCollectionSlugs) if (!idsOfServer.includes(id)) sendFavourite(id);
}
