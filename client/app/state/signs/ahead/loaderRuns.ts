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

/** Begins a run of a loader and ends those before it, of whatever kind, at their next check. */
export function startLoader(): number {
  newestToken++;
  return newestToken;
}

export function loaderIsActive(token: number): boolean {
  return token === newestToken;
}

/** Whether the learner waits for a sign. */
function getIfSignIsWaiting(): boolean {
  return Object.values(gState.signStates).some(
    (state) =>
      !state.getIfUnmounted() && !state.isPlaying && !getIfLoaded('SIGN-MP4-VIDEO', state.getVideoId()),
  );
}

/** Leaves the network to the sign that appears now, until it plays. It may never do so: the learner can have stopped it. */
export async function waitForSignOnScreen(): Promise<void> {
  for (let delay = 0; delay < MOST_DELAYS; delay++) {
    await waitNMs(DELAY_MS);
    if (gState.splashScreenWasHidden && !getIfSignIsWaiting()) return;
  }
}

/** Leaves the network for a moment to a sign that the learner waits for. */
async function sleepIfSignWaiting(): Promise<void> {
  if (getIfSignIsWaiting()) await waitNMs(SIGN_WAIT_MS);
}

/** False when the file was there already. */
export async function loadIfMissing(type: AssetType, luOrVideoId: LanguageUnit | string): Promise<boolean> {
  await sleepIfSignWaiting();
  if (getIfLoaded(type, luOrVideoId)) return false;
  await loadLuAsset(type, luOrVideoId);
  return true;
}
