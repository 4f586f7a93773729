import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { trackObj } from '@/state/logging/trackObj';
import { getLUH } from '@/state/progress/getLUH';
import { luAssetLoader_collection } from './luAssetLoader_collection';

export async function openCollectionSign(lu: LanguageUnit | undefined): Promise<void> {
  if (!lu) {
    report(`openCollectionSign !lu ${gState.activeCollection?.getId()}`);
    return;
  }
  trackObj.IN('openCollectionSign');
  try {
    gState.activeCollectionLastDirection = getDirection(lu) ?? gState.activeCollectionLastDirection;
    gState.activeCollectionSign = lu;
    gState.activeCollectionState = 'SIGN-VIEW';
    getLUH(lu)?.wasShownInTask();
    notify('Update collection-page');
    luAssetLoader_collection();
    gState.statsObject?.incrementCount('COLLECTION_SIGN_OPEN');
  } catch (error) {
    report('openCollectionSign', error);
  }
  trackObj.OUT('openCollectionSign');
}

/** Returns the shorter direction around the list from the previously open sign. */
function getDirection(lu: LanguageUnit): 'next' | 'prev' | null {
  const { activeCollection, activeCollectionSign } = gState;
  const lus = activeCollection?.getLuArr() ?? [];
  const from = activeCollectionSign ? lus.indexOf(activeCollectionSign) : -1;
  const to = lus.indexOf(lu);
  if (from < 0 || to < 0) return null;
  const forward = (to - from + lus.length) % lus.length;
  const backward = (from - to + lus.length) % lus.length;
  return forward <= backward ? 'next' : 'prev';
}
