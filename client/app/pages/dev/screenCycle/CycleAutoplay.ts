import { getLastDivRenderMs } from '@/components/generic/div/divRenderTracking';

export const cycleIntervalsMs = [1000, 2000, 4000];
const MIN_INTERVAL_MS = 250;
const POLL_MS = 50;
const QUIET_MS = 150;
/** Time limit, because some pages never stop rendering. */
const LONGEST_WAIT_FOR_QUIET_MS = 800;

/** Shows the next view at an interval, measured from when the current one has stopped rendering. */
export class CycleAutoplay {
  autoPlay = false;
  autoPlayIntervalMs = 2000;
  private timer?: ReturnType<typeof setTimeout>;
  /** When the view stopped rendering. null while it loads. */
  private visibleSinceMs: number | null = null;

  constructor(private readonly navigateNext: () => void) {}

  startAutoPlay(): void {
    this.autoPlay = true;
    this.scheduleStabilityCheck();
  }

  stopAutoPlay(): void {
    this.autoPlay = false;
    this.forgetView();
  }

  setAutoPlayInterval(intervalMs: number): void {
    this.autoPlayIntervalMs = Math.max(MIN_INTERVAL_MS, intervalMs);
    if (this.visibleSinceMs !== null) this.scheduleAutoPlayAdvance();
  }

  /** Call this when the cycle leaves a view. */
  forgetView(): void {
    clearTimeout(this.timer);
    this.visibleSinceMs = null;
  }

  /** Call this when a view has rendered. */
  scheduleStabilityCheck(sinceMs = Date.now()): void {
    this.forgetView();
    if (!this.autoPlay) return;
    this.timer = setTimeout(() => {
      const now = Date.now();
      const isQuiet = now - getLastDivRenderMs() >= QUIET_MS || now - sinceMs >= LONGEST_WAIT_FOR_QUIET_MS;
      if (!isQuiet) {
        this.scheduleStabilityCheck(sinceMs);
        return;
      }
      this.visibleSinceMs = now;
      this.scheduleAutoPlayAdvance();
    }, POLL_MS);
  }

  private scheduleAutoPlayAdvance(): void {
    clearTimeout(this.timer);
    const shownMs = Date.now() - this.visibleSinceMs!;
    this.timer = setTimeout(this.navigateNext, Math.max(0, this.autoPlayIntervalMs - shownMs));
  }
}
