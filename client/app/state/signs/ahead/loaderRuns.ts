import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { gState } from '@/state/core/gState';
import type { AssetType } from '@/state/core/signAssetTypes';
import { getIfLoaded } from '@/state/signs/files/getIfLoaded';
import { loadLuAsset } from '@/state/signs/files/loadLuAsset';
import { waitNMs } from '@/state/time/time';

const SIGN_WAIT_MS = 500;
const DELAY_MS = 200;
const MOST_DELAYS = 15;

let newestToken = 0;

/** Starts a loader and returns its token. Loaders with an older token stop at their next check. */
export function startLoader(): number {
  newestToken++;
  return newestToken;
}

export function loaderIsActive(token: number): boolean {
  return token === newestToken;
}

/** Whether a sign on screen is not playing and not downloaded. */
function getIfSignIsWaiting(): boolean {
  return Object.values(gState.signStates).some(
    (state) =>
      !state.getIfUnmounted() && !state.isPlaying && !getIfLoaded('SIGN-MP4-VIDEO', state.getVideoId()),
  );
}

/** Waits until the sign on screen plays, to leave it the bandwidth. Gives up if it doesn't start. */
export async function waitForSignOnScreen(): Promise<void> {
  for (let delay = 0; delay < MOST_DELAYS; delay++) {
    await waitNMs(DELAY_MS);
    if (gState.splashScreenWasHidden && !getIfSignIsWaiting()) return;
  }
}

/** Waits a moment if a sign on screen is still loading, to leave it the bandwidth. */
async function sleepIfSignWaiting(): Promise<void> {
  if (getIfSignIsWaiting()) await waitNMs(SIGN_WAIT_MS);
}

/** Downloads a file. Returns false if it was already there. */
export async function loadIfMissing(type: AssetType, luOrVideoId: LanguageUnit | string): Promise<boolean> {
  await sleepIfSignWaiting();
  if (getIfLoaded(type, luOrVideoId)) return false;
  await loadLuAsset(type, luOrVideoId);
  return true;
}
