import { build } from '@/platform/device/build';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { gState } from '@/state/core/gState';
import type { DownloadableAssetType } from '@/state/core/signAssetTypes';
import { getIfPracticePage } from '@/state/learnFlow/getIfPracticePage';
import { extractLusFromStep, getAssetsInOrder } from '@/state/signs/ahead/extractLusFromStep';
import { loaderIsActive, loadIfMissing, startLoader } from '@/state/signs/ahead/loaderRuns';
import { prepareNextSignsSoon } from '@/state/signs/ahead/prepareNextSigns';
import { getIfLoaded } from '@/state/signs/files/getIfLoaded';
import { loadLuAsset } from '@/state/signs/files/loadLuAsset';
import { prepareForLuAssetLoading } from '@/state/signs/files/prepareForLuAssetLoading';
import type { Task } from '@/state/tasks/Task';
import { waitNMs } from '@/state/time/time';
import type { RepSession } from './RepSession';

const PAUSE_MS = 1000;

// A browser keeps no files. It only gets the next signs ready.

/** Downloads the signs that the practice is likely to show, while it goes on. */
export async function luAssetLoader_repSession(session: RepSession): Promise<void> {
  const token = startLoader();
  if (build.isWeb) return;
  await prepareForLuAssetLoading();
  const guardIsActive = () =>
    loaderIsActive(token) && getIfPracticePage(gState.activePage) && gState.activeRepSession === session;

  for (const lu of gState.activeRepFlowState?.mainFlow ?? []) {
    for (const [type, luOrVideoId] of getAssetsInOrder(extractLusFromStep(lu))) {
      if (!guardIsActive()) return;
      if ((await loadIfMissing(type, luOrVideoId)) && !isNextThing(lu)) await waitNMs(PAUSE_MS);
    }
  }
}

/** For the next sign there is no time to lose. */
function isNextThing(lu: LanguageUnit): boolean {
  return extractLusFromStep(gState.nextThingToShow).videoIds.includes(lu.getVideoId() ?? '');
}

/** Downloads what comes next. It is chosen step by step, and often none of the signs that were planned. */
export async function loadAhead(step: LanguageUnit | Task): Promise<void> {
  if (build.isWeb) return prepareNextSignsSoon();
  for (const [type, luOrVideoId] of getAssetsInOrder(extractLusFromStep(step))) {
    await loadIfMissing(type, luOrVideoId);
  }
}

/** Starts to download all of the signs: first their stills, which are small. */
export async function preloadSigns(lus: LanguageUnit[]): Promise<void> {
  if (build.isWeb) return;
  await startDownloads('SIGN-JPG-IMAGE', lus, 10);
  await startDownloads('SIGN-MP4-VIDEO', lus, 500);
}

async function startDownloads(type: DownloadableAssetType, lus: LanguageUnit[], pauseMs: number) {
  for (const videoId of lus.flatMap((lu) => lu.getVideoId() ?? [])) {
    if (getIfLoaded(type, videoId)) continue;
    loadLuAsset(type, videoId);
    await waitNMs(pauseMs);
  }
}
