import { goPage } from '@/navFlow/goPage';
import type { Collection } from '@/state/collections/Collection';
import { trackCollectionOpened } from '@/state/collections/collectionEvents';
import { doHaptic } from '@/state/core/doHaptic';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { trackObj } from '@/state/logging/trackObj';
import { getSearchText } from '../getSearchText';
import { luAssetLoader_collection } from './luAssetLoader_collection';

/** Opens a collection as a list of its signs. */
export async function enterCollection(collection: Collection): Promise<void> {
  trackObj.IN('enterCollection');
  try {
    doHaptic('Medium');
    const id = collection.getId();
    const wasClosed = gState.collectionHasBeenDropUpClosedByCollectionId[id] === true;
    gState.collectionHasBeenDropUpClosedByCollectionId[id] = false;
    gState.activeCollection = collection;
    gState.activeCollectionSign = null;
    gState.activeCollectionState = wasClosed ? 'DROP-UP-OPEN' : 'INTRO-DROP-UP';
    gState.activeCollectionShareScreenOpen = false;
    gState.searchToComeBackTo = getSearchText();
    // Lets the browser's back and forward buttons find this collection again
    gState.activePageParams = { ...gState.activePageParams, collectionId: id };
    goPage('CollectionPage');
    notify('Update collection-page');
    trackCollectionOpened(collection);
    luAssetLoader_collection();
    gState.statsObject?.incrementCount('COLLECTION_ENTER');
  } catch (error) {
    report('enterCollection', error);
  }
  trackObj.OUT('enterCollection');
}
