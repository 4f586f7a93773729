import { gState } from '@/state/core/gState';
import { storeOnDevice } from '@/state/progress/device/storeOnDevice';
import { getIfSavingIsOff } from '@/state/progress/getIfSavingIsOff';
import { saveStatsObjInABit } from '@/state/progress/saveStatsObj';
import type { Collection } from './Collection';
import { fetchCollectionsForUser_AsyncStorage } from './fetchCollectionsForUser_AsyncStorage';
import { requestForUser } from './requestForUser';

/** Adds a collection to the favourites, or removes it. */
export function setOrRemoveAsFavourite(collection: Collection): void {
  const id = collection.getId();
  const { statsObject } = gState;
  const becomesFavourite = !statsObject?.getIfFavourited(id);
  fetchCollectionsForUser_AsyncStorage();
  const others = gState.subscribedCollectionSlugs.filter((other) => other !== id);
  gState.subscribedCollectionSlugs = becomesFavourite ? [...others, id] : others;
  if (becomesFavourite) statsObject?.addFavourite(id);
  else statsObject?.removeFavourite(id);
  saveStatsObjInABit();
  persistFavourites();
  sendFavourite(id);
}

export function persistFavourites(): void {
  storeOnDevice('subscribedCollectionSlugs', JSON.stringify(gState.subscribedCollectionSlugs));
}

/** Sends whether the collection is a favourite. */
export function sendFavourite(id: string): void {
  if (getIfSavingIsOff()) return;
  requestForUser({
    label: 'setOrRemoveAsFavourite',
    path: '/api/favouriteOrUnfavouriteCollection',
    getBody: () => ({
      slug: id,
      subscribedCollectionSlugs: gState.subscribedCollectionSlugs,
      setToFavourite: gState.subscribedCollectionSlugs.includes(id) ? 1 : 0,
    }),
  });
}
