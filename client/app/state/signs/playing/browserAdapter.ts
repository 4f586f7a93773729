import { onNextPress } from '@/platform/touch/nextPress';
import { settings } from '@/state/core/settings';
import { getSignPlaybackErrorContext } from './getSignPlaybackErrorContext';
import type { PlayerAdapter } from './PlayerAdapter';
import type { SignState } from './SignState';

const RETRY_MS = 250;
const QUICK_ATTEMPTS = 4;
const MOST_ATTEMPTS = 10;
const REPORT_DELAY_MS = 3000;

/** The adapter for browsers. They can refuse to play, so the promise of `play` says whether a video plays. */
export const browserAdapter: PlayerAdapter = {
  videoLayerComesLate: false,
  startsSlowly: () => false,
  hidesStills: () => !!settings.dontShowSignImagesWhenVideoNeither,
  setSpeed(sign) {
    if (sign.videoRef) sign.videoRef.playbackRate = sign.getVideoSpeed();
  },
  play: (sign) => void tryToStart(sign),
  pause: (sign) => sign.videoRef?.pause(),
  takeProgress: () => true,
  // `tryToStart` reports failures and retries
  handleError: () => undefined,
};

async function tryToStart(sign: SignState): Promise<void> {
  sign.numberOfPlaysAttempts++;
  const video = sign.videoRef;
  if (!video) return playLater(sign);
  if (sign.isPaused) return;
  video.playbackRate = sign.getVideoSpeed();
  try {
    await video.play();
  } catch (error) {
    // A pause, or the next player, interrupts the start
    if (sign.isPaused || sign.videoRef !== video) return;
    if ((error as Error)?.name === 'NotAllowedError') return waitForPress(sign);
    reportIfNotPlaying(sign, error);
    playLater(sign);
    return;
  }
  if (!sign.isPaused && sign.videoRef === video) sign.onStartedToPlay();
}

/** Shows the sign as paused until a press: phones in battery saver mode block autoplay. */
function waitForPress(sign: SignState): void {
  sign.tryToPause();
  onNextPress(() => {
    if (sign.isPaused && !sign.isUnmounted) sign.tryToUnpause();
  });
}

function playLater(sign: SignState): void {
  const attempts = sign.numberOfPlaysAttempts;
  if (attempts > MOST_ATTEMPTS) return;
  const delay = RETRY_MS * attempts * (attempts > QUICK_ATTEMPTS ? attempts : 1);
  setTimeout(() => {
    if (!sign.isPaused) sign.tryToPlay();
  }, delay);
}

function reportIfNotPlaying(sign: SignState, error: unknown): void {
  setTimeout(() => {
    if (sign.isUnmounted || sign.isPlaying || sign.isPaused) return;
    report(`!Vid np3 ${sign.videoId} | ${getSignPlaybackErrorContext(sign)}`, error);
  }, REPORT_DELAY_MS);
}
