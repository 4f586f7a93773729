import { getSignState } from '@/state/signs/playing/getSignState';

const INTERVAL_MS = 100;
/** A sign that doesn't play for this long counts as watched, so that nobody gets stuck. */
const LONGEST_STANDSTILL_MS = 5000;

/** Calls `onEnd` once, when the sign has played to its end. Returns the function that stops watching. */
export function watchForEndOfSign(videoId: string | undefined, onEnd: () => void): () => void {
  let msLastMove: number | undefined;
  // Counted by the timer, which pauses with the sign while the app is in the background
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
