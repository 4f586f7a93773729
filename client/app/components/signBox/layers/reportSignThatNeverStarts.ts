import { getSignPlaybackErrorContext } from '@/state/signs/playing/getSignPlaybackErrorContext';
import { getSignStateStrSummary } from '@/state/signs/playing/getSignStateStrSummary';
import { pushDebugLog } from '@/state/signs/playing/pushDebugLog';
import type { SignState } from '@/state/signs/playing/SignState';

const MS_UNTIL_EVERY_SIGN_PLAYS = 4500;

/** Reports a sign that never starts to play, as on some phones. Returns the function that cancels this. */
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
