import { goPage } from '@/navFlow/goPage';
import type { Collection } from '@/state/collections/Collection';
import { gState } from '@/state/core/gState';
import { waitNMs } from '@/state/time/time';
import { autoplayParams } from '../autoplay/autoplayParams';
import { getPressableLabels, tryClickable, tryClickables } from '../autoplay/press';

const SLOW_MS = 2000;
const SIGNS_TO_SEE = 3;

/** Opens the collection from the dictionary, and a few of its signs. */
export async function browseCollectionForGrandTour(collection: Collection, slowAuto: boolean): Promise<void> {
  const pause = () => waitNMs(slowAuto ? SLOW_MS : autoplayParams.settleMs);
  const [first, ...others] = collection.getLuArr();
  if (!first) throw new Error('browseCollectionForGrandTour: collection has no signs');
  goPage('HomePage');
  await pause();
  if (!tryClickable('Bottom-nav tab BrowsePage')) goPage('BrowsePage');
  await pause();
  expectPage('BrowsePage');

  const id = collection.getId();
  // The collection's box may not have been rendered yet
  if (!tryClickables(`Collection-box, ${id}`, ...getPressableLabels('Collection-box,').slice(0, 1))) {
    throw new Error(`browseCollectionForGrandTour: could not click collection box (id="${id}")`);
  }
  await pause();
  expectPage('CollectionPage');
  tryClickables(`Sign-button ${first.getId()}`, ...getPressableLabels('Sign-button ').slice(0, 1));
  await pause();
  for (const _ of others.slice(0, SIGNS_TO_SEE - 1)) {
    tryClickable('Next sign right');
    await pause();
  }
  tryClickable('Top-bar left button');
  await pause();
  tryClickables('Bottom-nav tab BrowsePage', 'Top-bar left button');
  await pause();
}

function expectPage(page: string): void {
  if (gState.activePage === page) return;
  throw new Error(`browseCollectionForGrandTour: expected ${page}, got ${gState.activePage}`);
}
