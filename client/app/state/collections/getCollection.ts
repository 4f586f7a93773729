import { gState } from '@/state/core/gState';
import type { Collection } from './Collection';
import { getPreMadeCollections } from './getPreMadeCollections';

/** Returns the collection with this id. Fetched collections are also found by their slug. */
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

/** Returns the favourites, the oldest first. */
export function getFavouriteCollectionsArr(): Collection[] {
  return gState.subscribedCollectionSlugs.flatMap((id) => (id && getCollection(id)) || []);
}
