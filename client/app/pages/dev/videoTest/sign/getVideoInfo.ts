import { getLUFromVideoId } from '@/state/content/languageUnits';
import { getAssetDownloadStateObj } from '@/state/signs/files/getAssetDownloadStateObj';
import { getFilePath } from '@/state/signs/files/getFilePath';
import { getFileURL } from '@/state/signs/files/getFileURL';
import { getPreloadedAssetFun } from '@/state/signs/files/getPreloadedAssetFun';
import { getSignState } from '@/state/signs/playing/getSignState';

const VIDEO = 'SIGN-MP4-VIDEO';
const IMAGE = 'SIGN-JPG-IMAGE';

export type VideoInfo = ReturnType<typeof getVideoInfo>;

/** Returns all data about a sign video: its files and its playback. */
export function getVideoInfo(videoId: string) {
  return { videoId, luId: getLUFromVideoId(videoId)?.getId(), ...getFiles(videoId), ...getPlayback(videoId) };
}

function getFiles(videoId: string) {
  const video = getAssetDownloadStateObj(VIDEO, videoId);
  const downloaded = video?.getIfAssumedValid();
  const { msDownload, msLastPlayFail, downloadTryCount } = video ?? {};
  const imagePreloaded = !!getPreloadedAssetFun(IMAGE, videoId);
  const imageDownloaded = !!getAssetDownloadStateObj(IMAGE, videoId)?.getIfAssumedValid();
  return {
    preloaded: !!getPreloadedAssetFun(VIDEO, videoId),
    downloaded,
    filePath: downloaded ? getFilePath(VIDEO, videoId) : undefined,
    s3Url: getFileURL(VIDEO, videoId),
    msDownload,
    msLastPlayFail,
    downloadTryCount,
    fellBackToS3: !!msDownload && !!msLastPlayFail && msLastPlayFail > msDownload,
    imagePreloaded,
    imageDownloaded,
    imageFilePath: imageDownloaded ? getFilePath(IMAGE, videoId) : undefined,
    imageSource: imagePreloaded ? 'preloaded' : imageDownloaded ? 'downloaded' : 's3',
  };
}

function getPlayback(videoId: string) {
  const state = getSignState(videoId, true);
  return {
    hasSignState: !!state,
    videoSource: state?.getVideoSourceDescription(true),
    wasLoadedOnFirstAttempt: state?.wasLoadedOnFirstAttempt,
    isPlaying: state?.isPlaying,
    isPaused: state?.isPaused,
    isFinished: state?.isFinished,
    hasPlayed: state?.hasPlayed,
    playSlowDueToInit: state?.playSlowDueToInit,
    numberOfReplays: state?.numberOfReplays ?? 0,
    errorCallCount: state?.nativeErrorHistory.length ?? 0,
  };
}
