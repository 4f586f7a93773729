import { otherTabs } from '@/platform/storage/otherTabs';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { getItem } from '@/state/storage/keyValueStore';
import { takeCollections } from './takeCollections';

/** Takes what the device has stored: another tab of the browser may have changed it. */
export function fetchCollectionsForUser_AsyncStorage(): void {
  takeCollections('device', Object.values(readStored('myCollections') ?? {}), true);
  takeCollections('device', Object.values(readStored('subscribedCollections') ?? {}), false);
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

let followsOtherTabs = false;

/** They all store the same text: each has to know what the others have changed before it writes it anew. */
export function followCollectionsOfOtherTabs(): void {
  if (followsOtherTabs) return;
  followsOtherTabs = true;
  otherTabs.onStore((key) => {
    if (key !== 'myCollections') return;
    fetchCollectionsForUser_AsyncStorage();
    notify('Update collection-page');
    notify('Page update');
  });
}

/** After those that are there, each once. */
export function addFavourites(ids: unknown[]): void {
  const texts = ids.filter((id) => typeof id === 'string');
  gState.subscribedCollectionSlugs = [...new Set([...gState.subscribedCollectionSlugs, ...texts])];
}
