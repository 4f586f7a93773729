import { build } from '@/platform/device/build';
import type { VideoSource } from '@/platform/video/Video';
import { settings } from '@/state/core/settings';
import { getAssetDownloadStateObj } from '@/state/signs/files/getAssetDownloadStateObj';
import { getFilePath } from '@/state/signs/files/getFilePath';
import { getFileURL } from '@/state/signs/files/getFileURL';
import { getIfLoaded } from '@/state/signs/files/getIfLoaded';
import { getPreloadedAssetFun } from '@/state/signs/files/getPreloadedAssetFun';
import type { SignState } from './SignState';

export type SignVideoSource = VideoSource | null;

const FILE_CHECK_INTERVAL_MS = 30_000;

/** Returns the video in the app's bundle, else the downloaded file, else the URL in the storage bucket. */
export function chooseVideoSource(state: SignState): SignVideoSource {
  const { videoId } = state;
  if (!videoId) throw new Error('fdvjb');
  if (build.isWeb) {
    return (state.lu.getVideoSource() as VideoSource | undefined) || getFileURL('SIGN-MP4-VIDEO', videoId);
  }
  const builtIn = getPreloadedAssetFun('SIGN-MP4-VIDEO', videoId);
  if (builtIn) return builtIn();
  // Switching to a finished download would restart the sign
  if (state.sourceIsInUse && state._cachedSourceObject) return state._cachedSourceObject;
  const path = getUsableFilePath(videoId);
  if (path) checkFileNowAndThen(state, path);
  else if (path === null) report(`!Vid path ${videoId}, URL fallback`);
  return toSource(state, path || getFileURL('SIGN-MP4-VIDEO', videoId));
}

/** Returns the name of the source that `chooseVideoSource` would choose, without side effects. */
export function describeVideoSource({ videoId }: SignState, withPath?: boolean): string {
  if (!videoId) return 'fdvjb';
  if (build.isWeb) return 'getFileURL';
  if (getPreloadedAssetFun('SIGN-MP4-VIDEO', videoId)) return 'getPreloadedAssetFun';
  const path = getUsableFilePath(videoId);
  if (!path) return 'getFileURL';
  return withPath ? `getFilePath-${path}` : 'getFilePath';
}

/** Returns the path of the downloaded file, undefined if there is none to use, or null if its path is unknown. */
function getUsableFilePath(videoId: string): string | null | undefined {
  if (settings.dontUseDownloadedVideos || !getIfLoaded('SIGN-MP4-VIDEO', videoId)) return undefined;
  if (!getAssetDownloadStateObj('SIGN-MP4-VIDEO', videoId)?.safeFilename) return undefined;
  return getFilePath('SIGN-MP4-VIDEO', videoId);
}

function checkFileNowAndThen(state: SignState, path: string): void {
  const now = Date.now();
  if (now - state.msLastVideoFileCheck <= FILE_CHECK_INTERVAL_MS) return;
  state.msLastVideoFileCheck = now;
  state.checkVideoFile(path);
}

function toSource(state: SignState, uri: string | null): SignVideoSource {
  if (!uri) return null;
  if (uri !== state._cachedSourceUri || !state._cachedSourceObject) {
    state._cachedSourceUri = uri;
    state._cachedSourceObject = { uri };
  }
  return state._cachedSourceObject;
}
