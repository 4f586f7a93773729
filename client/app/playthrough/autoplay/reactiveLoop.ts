import { actOnCurrentState, type StepOptions } from './actOnCurrentState';
import { autoplayParams } from './autoplayParams';
import { describeScreen, makeRandomButtonPicker } from './press';
import { makeClickablesBackoff, makeStuckDetector } from './waiters';

/**
 * Does steps until `getIfDone` returns true or the time is up. So check the page afterwards. Throws if the bot is
 * stuck.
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
