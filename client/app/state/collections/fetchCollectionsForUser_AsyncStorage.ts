import { gState } from '@/state/core/gState';
import { getItem } from '@/state/storage/keyValueStore';
import type { Collection } from './Collection';
import { readCollection } from './readCollection';

/** Takes what the device has stored and the state lacks. What the state has is never older. */
export function fetchCollectionsForUser_AsyncStorage(): void {
  takeMissing(gState.myCollections, readStored('myCollections'), true);
  takeMissing(gState.subscribedCollections, readStored('subscribedCollections'), false);
  const slugs = readStored('subscribedCollectionSlugs');
  if (Array.isArray(slugs)) addFavourites(slugs);
}

function readStored(key: string): unknown {
  const text = getItem(key);
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch (error) {
    report('fetchCollectionsForUser_AsyncStorage', error);
    return null;
  }
}

function takeMissing(collections: Map<string, Collection>, stored: unknown, isOwn: boolean): void {
  for (const [id, record] of Object.entries(stored ?? {})) {
    if (collections.has(id)) continue;
    try {
      collections.set(id, readCollection(record, isOwn));
    } catch (error) {
      report('fetchCollectionsForUser_AsyncStorage', error);
    }
  }
}

/** After those that are there, each once. */
export function addFavourites(ids: unknown[]): void {
  const texts = ids.filter((id) => typeof id === 'string');
  gState.subscribedCollectionSlugs = [...new Set([...gState.subscribedCollectionSlugs, ...texts])];
}
