import { actOnCurrentState, type StepOptions } from './actOnCurrentState';
import { autoplayParams } from './autoplayParams';
import { describeScreen, makeRandomButtonPicker } from './press';
import { makeClickablesBackoff, makeStuckDetector } from './waiters';

/**
 * Plays, whatever comes, until the goal is reached or the time is up: look at the page afterwards where it matters. Fails
 * when there is nothing left to do.
 */
export async function reactiveLoop(
  getIfDone: () => boolean,
  timeoutMs = Number.POSITIVE_INFINITY,
  options: StepOptions = {},
): Promise<void> {
  const startedAt = Date.now();
  const waitUntilSettled = makeClickablesBackoff(autoplayParams.stepMs);
  const checkStuck = makeStuckDetector(autoplayParams.patienceMs);
  const step = { ...options, pickRandomButton: makeRandomButtonPicker() };
  while (!getIfDone() && Date.now() - startedAt < timeoutMs) {
    await waitUntilSettled();
    if (getIfDone()) return;
    const stuck = checkStuck(await actOnCurrentState(step));
    if (!stuck) continue;
    const { page, cycles, elapsedMs } = stuck;
    throw new Error(`yBBq1Z${describeScreen(page)} | cycles=${cycles} | elapsedMs=${elapsedMs}`);
  }
}
