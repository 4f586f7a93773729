import { gState } from '@/state/core/gState';
import { getAssetDownloadStateObj } from '@/state/signs/files/getAssetDownloadStateObj';
import { getFilePath } from '@/state/signs/files/getFilePath';
import { getIfLoaded } from '@/state/signs/files/getIfLoaded';
import { getPreloadedAssetFun } from '@/state/signs/files/getPreloadedAssetFun';
import type { SignState } from './SignState';

const bit = (value: unknown) => (value ? 1 : 0);
const since = (ms: number | undefined) => (ms ? `${Math.round((Date.now() - ms) / 1000)}s` : 'n');

/** Returns one line for error reports: the source of a sign video and how far it played. */
export function getSignPlaybackErrorContext(state: SignState | null | undefined): string {
  if (!state?.videoId) return 'ctx vid=n';
  const { videoId } = state;
  const video = getAssetDownloadStateObj('SIGN-MP4-VIDEO', videoId);
  const still = getAssetDownloadStateObj('SIGN-JPG-IMAGE', videoId);
  const path = getFilePath('SIGN-MP4-VIDEO', videoId);
  const fields = {
    vid: videoId,
    src: getSourceCode(state, !!path),
    pre: bit(getPreloadedAssetFun('SIGN-MP4-VIDEO', videoId)),
    mp4: video ? bit(video.getIfAssumedValid()) : 'n',
    jpg: still ? bit(still.getIfAssumedValid()) : 'n',
    lp: bit(path),
    pl: bit(state.isPlaying),
    hp: bit(state.hasPlayed),
    pa: bit(state.isPaused),
    un: bit(state.isUnmounted),
    sl: bit(state.playSlowDueToInit),
    ifp: bit(state.hasFrontImageLayer),
    ifh: bit(state.frontImageLayerIsEmpty),
    ld: bit(state.msOnLoad),
    ldf: bit(state.onLoadWasFallback),
    pg: bit(state.msFirstOnProgress),
    ne: bit(state.nativeErrorHistory.length),
    wl: bit(state.wasLoadedOnFirstAttempt),
    asf: video ? bit(video.safeFilename) : 'n',
    dtc: video ? (video.downloadTryCount ?? 0) : 'n',
    dld: since(video?.msDownload),
    lpf: since(video?.msLastPlayFail),
    age: since(state.msConstructed),
    ec: state.nativeErrorHistory.length,
    pgc: state.progressCallbackCount,
    maxT: state.maxCurrentTimeSeen.toFixed(3),
    vrf: bit(state.msVideoRefSet),
    pg1: since(state.msFirstOnProgress),
    pgGap: since(state.msLastOnProgress),
    ...getPlaceOfLesson(),
  };
  return ['ctx', ...Object.entries(fields).map(([name, value]) => `${name}=${value}`)].join(' ');
}

/** Returns the source as a letter: "p"ackage, "l"ocal file, "u"rl, "f" for a URL as fallback for a file. */
function getSourceCode(state: SignState, hasPath: boolean): string {
  switch (state.getVideoSourceDescription()) {
    case 'getPreloadedAssetFun':
      return 'p';
    case 'getFilePath':
      return hasPath ? 'l' : 'f';
    case 'getFileURL':
      return getIfLoaded('SIGN-MP4-VIDEO', state.videoId) ? 'f' : 'u';
    default:
      return 'x';
  }
}

function getPlaceOfLesson(): { li: number | string; mi: number | string } {
  const { activeLesson } = gState;
  if (!activeLesson) return { li: 'n', mi: 'n' };
  const toPlace = (index: number) => (index >= 0 ? index + 1 : 'n');
  try {
    return {
      li: toPlace(activeLesson.getIndexOfLessonInModule()),
      mi: toPlace(activeLesson.getIndexOfModuleInCourse()),
    };
  } catch {
    return { li: 'e', mi: 'e' };
  }
}
