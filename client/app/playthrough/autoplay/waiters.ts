import { gState } from '@/state/core/gState';
import { getActiveSignStates } from '@/state/logging/getLogStrParams';
import type { SignState } from '@/state/signs/playing/SignState';
import { waitNMs } from '@/state/time/time';
import { autoplayParams } from './autoplayParams';
import { getPressableLabels } from './press';

const SIGNS_TIMEOUT_MS = 60_000;
const LOOK_AGAIN_MS = 200;
const SECONDS_SEEN = 1;

/** Returns a function that waits for the screen to settle. It waits longer each time that the screen hasn't changed. */
export function makeClickablesBackoff(baseMs: number): () => Promise<void> {
  let lastScreen = '';
  let unchangedCount = 0;
  return () => {
    const { settleMs, backoffStepMs, backoffMaxMs } = autoplayParams;
    const screen = getPressableLabels().join('|');
    unchangedCount = screen === lastScreen ? unchangedCount + 1 : 0;
    lastScreen = screen;
    const extraMs = unchangedCount ? Math.min(unchangedCount * backoffStepMs, backoffMaxMs) : settleMs;
    return waitNMs(baseMs + extraMs);
  };
}

interface StuckReport {
  page: string;
  cycles: number;
  elapsedMs: number;
}

/**
 * Returns a function to call after each step. It returns a report if the bot has done nothing on a page for
 * `patienceMs`.
 */
export function makeStuckDetector(patienceMs: number): (hasActed: boolean) => StuckReport | null {
  let idleSince: number | undefined;
  let lastPage = '';
  let cycles = 0;
  return (hasActed) => {
    const page = gState.activePage;
    if (hasActed || page !== lastPage) {
      [idleSince, cycles, lastPage] = [undefined, 0, page];
      return null;
    }
    idleSince ??= Date.now();
    cycles++;
    const elapsedMs = Date.now() - idleSince;
    return elapsedMs < patienceMs ? null : { page, cycles, elapsedMs };
  };
}

/** Waits until the signs on screen have played for a moment, with a time limit. */
export async function waitForSignsReadyToAnswer(): Promise<void> {
  const deadline = Date.now() + SIGNS_TIMEOUT_MS;
  while (Date.now() < deadline && !getActiveSignStates().every(getIfSeen)) await waitNMs(LOOK_AGAIN_MS);
}

function getIfSeen(sign: SignState): boolean {
  const isCovered = sign.getIfHasFrontImageLayer() && !sign.getIfFrontImageLayerIsEmpty();
  return !isCovered && (sign.getIfHasEnded() || (sign.lastRegisteredTime ?? 0) >= SECONDS_SEEN);
}
