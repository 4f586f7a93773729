import { openScreenCycle } from '@/pages/devAccess/openScreenCycleMaybe';
import type { CycleRun, ScreenCycle } from './ScreenCycle';

let pendingRun: CycleRun | undefined;
let openCycle: ScreenCycle | undefined;

/**
 * Shows every view for the given time. Resolves after the last view or when the cycle is closed. Rejects if a view
 * failed.
 */
export function launchScreenCycleAutoPlay(intervalMs: number): Promise<void> {
  return new Promise((resolve, reject) => {
    const onComplete = (failedViewIds: string[]) => {
      if (failedViewIds.length === 0) resolve();
      else reject(new Error(`Could not show ${failedViewIds.join(', ')}`));
    };
    const run = { intervalMs, onComplete };
    if (globalThis.devScreenCycleActive && openCycle) {
      openCycle.startRun(run);
      return;
    }
    pendingRun = run;
    openScreenCycle();
  });
}

/** Takes the pending auto-play run and stores the open cycle. */
export function takePendingRun(cycle: ScreenCycle): CycleRun | undefined {
  const run = pendingRun;
  pendingRun = undefined;
  openCycle = cycle;
  return run;
}
