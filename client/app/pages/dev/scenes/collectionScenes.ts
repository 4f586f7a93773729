import type { Collection } from '@/state/collections/Collection';
import { createCollection } from '@/state/collections/createCollection';
import { getLUsAsArr } from '@/state/content/languageUnits';
import { gState } from '@/state/core/gState';
import { pickAnyLuForDev } from './material/pickAnyLuForDev';
import type { Scenes } from './Scenes';

const SIGN_COUNT = 3;

/** Creates a collection that always has the same signs. */
function setupDevCollectionForCurrentCountry(): Collection {
  const collection = createCollection('Automatic test-collection', { devOnly: true });
  for (let number = 1; number <= SIGN_COUNT; number++) {
    const lu = pickAnyLuForDev(`dev_collection_seed_${number}`);
    if (!collection.getIfLuIdIsAdded(lu)) collection.addThing(lu.getId());
  }
  return collection;
}

function showCollection(collection: Collection, view: 'LIST-VIEW' | 'SIGN-VIEW' = 'LIST-VIEW'): void {
  gState.activeCollection = collection;
  gState.activeCollectionState = view;
  gState.activeCollectionSign = null;
  gState.activeCollectionShareScreenOpen = false;
}

export const collectionPageScenes: Scenes = {
  '(default) LIST-VIEW': () => showCollection(setupDevCollectionForCurrentCountry()),
  'SIGN-VIEW (active sign open)': () => {
    const collection = setupDevCollectionForCurrentCountry();
    showCollection(collection, 'SIGN-VIEW');
    gState.activeCollectionSign = collection.getLuArr()[0]!;
  },
  'SIGN-VIEW (no active sign; auto-opens first)': () =>
    showCollection(setupDevCollectionForCurrentCountry(), 'SIGN-VIEW'),
  'share screen open': () => {
    showCollection(setupDevCollectionForCurrentCountry());
    gState.activeCollectionShareScreenOpen = true;
  },
  'loading screen (no collection loaded yet)': () => {
    gState.activePageParams = { collectionId: 'dev_missing_collection_id' };
  },
  'empty self-made collection (CTA)': () =>
    showCollection(createCollection('Dev empty collection', { devOnly: true })),
};

function searchForSign(params: Record<string, string> = {}): void {
  gState.activeCollection = setupDevCollectionForCurrentCountry();
  gState.activePageParams = params;
}

export const collectionEditPageScenes: Scenes = {
  '(default)': () => searchForSign(),
  'typed "H"': () => searchForSign({ searchStr: 'H' }),
  'typed "House"': () => searchForSign({ searchStr: 'House' }),
  'typed "House" + clicked "See sign"': () =>
    searchForSign({ searchStr: 'House', openLuId: getLUsAsArr()[0]!.getId() }),
  'typed "zzz" (likely no results)': () => searchForSign({ searchStr: 'zzz' }),
};
