import { build } from '@/platform/device/build';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import type { AssetType } from '@/state/core/signAssetTypes';
import {
  loaderIsActive,
  loadIfMissing,
  startLoader,
  waitForSignOnScreen,
} from '@/state/signs/ahead/loaderRuns';
import { prepareAsset } from '@/state/signs/ahead/prepareNextSigns';
import { prepareForLuAssetLoading } from '@/state/signs/files/prepareForLuAssetLoading';
import { waitNMs } from '@/state/time/time';

const PAUSE_MS = 1000;

/** Offsets from the open sign, by the direction in which the learner moves. */
const offsetsByDirection = { next: [1, 2, 3], prev: [-1, -2, -3] };
const offsetsWithoutDirection = [1, -1, 2, 3];

/** Prefetches the signs near the open one, or the stills of the list. Phones store the files. */
export async function luAssetLoader_collection(): Promise<void> {
  const token = startLoader();
  await prepareForLuAssetLoading();
  const { activeCollection, activeCollectionSign } = gState;
  if (!activeCollection) return;
  if (activeCollectionSign) await waitForSignOnScreen();
  const load = build.isWeb ? prepareAsset : loadIfMissing;
  for (const { type, lu, pauseMs } of getAssets(activeCollection.getLuArr(), activeCollectionSign)) {
    if (!loaderIsActive(token) || gState.activeCollection !== activeCollection) return;
    if (await load(type, lu)) await waitNMs(pauseMs);
  }
}

interface PlannedAsset {
  type: AssetType;
  lu: LanguageUnit;
  pauseMs: number;
}

function getAssets(lus: LanguageUnit[], openSign: LanguageUnit | null): PlannedAsset[] {
  const stills: AssetType[] = getIfStillsAreShown() ? ['SIGN-JPG-IMAGE'] : [];
  if (!openSign) {
    return lus.flatMap((lu) => stills.map((type) => ({ type, lu, pauseMs: PAUSE_MS })));
  }
  const index = lus.indexOf(openSign);
  if (index < 0) return [];
  const direction = gState.activeCollectionLastDirection;
  const offsets = direction ? offsetsByDirection[direction] : offsetsWithoutDirection;
  return offsets.flatMap((offset, rank) => {
    const lu = lus[(((index + offset) % lus.length) + lus.length) % lus.length]!;
    const types: AssetType[] = [...stills, 'SIGN-MP4-VIDEO'];
    return types.map((type) => ({ type, lu, pauseMs: rank === 0 ? 0 : PAUSE_MS }));
  });
}

function getIfStillsAreShown(): boolean {
  const { dontShowSignImages, dontShowSignImagesWhenVideoNeither, useBackgroundImages } = settings;
  return useBackgroundImages || !(dontShowSignImages || dontShowSignImagesWhenVideoNeither);
}
