import { gState } from '@/state/core/gState';
import type { Collection } from './Collection';
import { getPreMadeCollections } from './getPreMadeCollections';

/** Any collection that the app knows, by its id. One that came from the server also has its slug as a name. */
export function getCollection(id: string): Collection | undefined {
  if (!id) throw new Error('e4fcc67224');
  const { myCollections, subscribedCollections, fetchedCollections } = gState;
  return (
    getPreMadeCollections().get(id) ??
    myCollections.get(id) ??
    subscribedCollections.get(id) ??
    fetchedCollections.get(id)
  );
}

/** In the order in which they became favourites. */
export function getFavouriteCollectionsArr(): Collection[] {
  return gState.subscribedCollectionSlugs.flatMap((id) => (id && getCollection(id)) || []);
}
