import type { CycleRun, ScreenCycle } from './ScreenCycle';

let pendingRun: CycleRun | undefined;
let openCycle: ScreenCycle | undefined;

/** Shows every view for so long. Ends when the last one was seen, or when somebody closes it. */
export function launchScreenCycleAutoPlay(intervalMs: number): Promise<void> {
  return new Promise((onComplete) => {
    const run = { intervalMs, onComplete };
    if (globalThis.devScreenCycleActive && openCycle) {
      openCycle.startRun(run);
      return;
    }
    pendingRun = run;
    globalThis.devScreenCycleActive = true;
    globalThis.forceUpdateDevPurposes?.();
  });
}

/** For the cycle that has just been opened. */
export function takePendingRun(cycle: ScreenCycle): CycleRun | undefined {
  const run = pendingRun;
  pendingRun = undefined;
  openCycle = cycle;
  return run;
}
