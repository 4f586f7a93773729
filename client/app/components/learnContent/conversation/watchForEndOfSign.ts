import { getSignState } from '@/state/signs/getSignState';

const INTERVAL_MS = 100;
/** A sign that neither moves nor was paused for so long can't be played. Nobody shall be stuck on it. */
const LONGEST_STANDSTILL_MS = 5000;

/** Calls once, when the sign has been played to its end. Gives a function that ends the watch. */
export function watchForEndOfSign(videoId: string | undefined, onEnd: () => void): () => void {
  let msLastMove = Date.now();
  const timer = setInterval(() => {
    const sign = videoId ? getSignState(videoId, true) : undefined;
    if (sign?.getIfPaused()) msLastMove = Date.now();
    msLastMove = Math.max(msLastMove, sign?.msLastOnProgress ?? 0);
    if (!sign?.getIfFinished() && Date.now() - msLastMove < LONGEST_STANDSTILL_MS) return;
    clearInterval(timer);
    onEnd();
  }, INTERVAL_MS);
  return () => clearInterval(timer);
}
