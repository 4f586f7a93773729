import { getSignState } from '@/state/signs/playing/getSignState';

const INTERVAL_MS = 100;
/** A sign that neither moves nor was paused for so long can't be played. Nobody shall be stuck on it. */
const LONGEST_STANDSTILL_MS = 5000;

/** Calls once, when the sign has been played to its end. Gives a function that ends the watch. */
export function watchForEndOfSign(videoId: string | undefined, onEnd: () => void): () => void {
  let msLastMove: number | undefined;
  // Counted by the timer, which rests like the sign while the learner is in another app
  let standstillMs = 0;
  const timer = setInterval(() => {
    const sign = videoId ? getSignState(videoId, true) : undefined;
    const standsStill = !sign?.getIfPaused() && sign?.msLastOnProgress === msLastMove;
    standstillMs = standsStill ? standstillMs + INTERVAL_MS : 0;
    msLastMove = sign?.msLastOnProgress;
    if (!sign?.getIfFinished() && standstillMs < LONGEST_STANDSTILL_MS) return;
    clearInterval(timer);
    onEnd();
  }, INTERVAL_MS);
  return () => clearInterval(timer);
}
