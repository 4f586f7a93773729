import { getSignPlaybackErrorContext } from '@/state/signs/playing/getSignPlaybackErrorContext';
import { getSignStateStrSummary } from '@/state/signs/playing/getSignStateStrSummary';
import { pushDebugLog } from '@/state/signs/playing/pushDebugLog';
import type { SignState } from '@/state/signs/playing/SignState';

const MS_UNTIL_EVERY_SIGN_PLAYS = 4500;

/** Some phones show a still for ever. Gives a function that stops the watching. */
export function reportSignThatNeverStarts(signState: SignState): () => void {
  const timer = setTimeout(() => {
    const isWaitingForPress = signState.getIfPaused();
    if (isWaitingForPress || signState.getIfPlaying() || signState.getIfHasPlayed()) return;
    const { videoId } = signState;
    pushDebugLog(`failingSignState andNotStart ${videoId}`, getSignStateStrSummary(signState));
    report(`!Vid andNotStart ${videoId} | ${getSignPlaybackErrorContext(signState)}`);
  }, MS_UNTIL_EVERY_SIGN_PLAYS);
  return () => clearTimeout(timer);
}
