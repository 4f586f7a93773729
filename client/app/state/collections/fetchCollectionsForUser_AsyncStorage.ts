import { otherTabs } from '@/platform/storage/otherTabs';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { getItem } from '@/state/storage/keyValueStore';
import { mergeCollectionRecords } from './mergeCollectionRecords';

/** Merges the collections stored on the device, which another browser tab may have changed. */
export function fetchCollectionsForUser_AsyncStorage(): void {
  mergeCollectionRecords('device', Object.values(readStored('myCollections') ?? {}), true);
  mergeCollectionRecords('device', Object.values(readStored('subscribedCollections') ?? {}), false);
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

let isSubscribed = false;

/** Merges changes of other browser tabs, because all tabs overwrite the same stored text. */
export function subscribeToCollectionsOfOtherTabs(): void {
  if (isSubscribed) return;
  isSubscribed = true;
  otherTabs.onStore((key) => {
    if (key !== 'myCollections') return;
    fetchCollectionsForUser_AsyncStorage();
    notify('Update collection-page');
    notify('Page update');
  });
}

/** Appends favourites, without duplicates. */
export function addFavourites(ids: unknown[]): void {
  const texts = ids.filter((id) => typeof id === 'string');
  gState.subscribedCollectionSlugs = [...new Set([...gState.subscribedCollectionSlugs, ...texts])];
}
