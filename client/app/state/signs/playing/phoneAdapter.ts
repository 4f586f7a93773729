import { build } from '@/platform/device/build';
import { settings } from '@/state/core/settings';
import { getIfLoaded } from '@/state/signs/files/getIfLoaded';
import { getPreloadedAssetFun } from '@/state/signs/files/getPreloadedAssetFun';
import type { PlayerAdapter } from './PlayerAdapter';
import { handlePlayerError } from './playbackFailures';
import type { SignState } from './SignState';

/** The video counts as playing from this position on. */
const STARTED_AFTER_SECONDS = 0.02;
const LATE_PROGRESS_MS = 500;

/** The adapter for phones. The video layer renders the state, and progress events show that the video plays. */
export const phoneAdapter: PlayerAdapter = {
  videoLayerComesLate: true,

  startsSlowly: () => (build.isAndroid ? settings.playSlowOnInit_Android : settings.playSlowOnInit_IOS),

  hidesStills(videoId) {
    if (videoId && getPreloadedAssetFun('SIGN-MP4-VIDEO', videoId)) {
      return !!settings.dontShowSignImagesWhenVideoPreloaded;
    }
    if (videoId && !settings.dontUseDownloadedVideos && getIfLoaded('SIGN-MP4-VIDEO', videoId)) {
      return !!settings.dontShowSignImagesWhenVideoDownloaded;
    }
    return !!settings.dontShowSignImagesWhenVideoNeither;
  },

  setSpeed: (sign) => sign.redrawVideoLayer(),
  // A press on a sign that failed to load retries
  play: (sign) => void (sign.isPlaying || sign.videoRef?.play()),
  pause: () => undefined,

  takeProgress(sign, currentTime) {
    if (!sign.msOnLoad) {
      sign.onLoadWasFallback = true;
      sign.onLoad();
    }
    if (sign.isPlaying || sign.isPaused || currentTime <= 0) return true;
    if (belongsToEndedRun(sign, currentTime)) return false;
    if (currentTime > STARTED_AFTER_SECONDS) sign.registerStart();
    return true;
  },

  handleError: handlePlayerError,
};

function belongsToEndedRun(sign: SignState, currentTime: number): boolean {
  const sinceEnd = Date.now() - (sign.msLastOnEnded ?? 0);
  return sinceEnd < LATE_PROGRESS_MS && currentTime >= (sign.lastRegisteredTime ?? 0);
}
