import { FileSystem } from '@/platform/storage/signFiles';
import { logEventPostHog } from '@/state/analytics/logEventPostHog';
import { notify } from '@/state/core/notify';
import { setFlashMessage } from '@/state/core/setFlashMessage';
import { getSafeStorageId } from '@/state/signs/files/assetKinds';
import { deleteDownloadedVideo } from '@/state/signs/files/deleteDownloadedVideo';
import { getAssetDownloadStateObj } from '@/state/signs/files/getAssetDownloadStateObj';
import { getFilePath } from '@/state/signs/files/getFilePath';
import { getFileURL } from '@/state/signs/files/getFileURL';
import { loadLuAsset } from '@/state/signs/files/loadLuAsset';
import { saveStateVarsAsyncStorageInAWhile } from '@/state/storage/setPermVars';
import { getSignPlaybackErrorContext } from './getSignPlaybackErrorContext';
import { getSignStateStrSummary } from './getSignStateStrSummary';
import { pushDebugLog } from './pushDebugLog';
import type { SignState } from './SignState';

const reportedPlayFailures = new Set<string>();

/** Players send several errors while they change to the next source. */
const ERROR_PAUSE_MS = 1500;
const FLASH_MS = 4000;
/** Without a connection a sign is tried again and again. More of the same tells us nothing. */
const MOST_REPORTED_ERRORS = 10;

interface PlaybackEvent {
  videoId: string;
  /** In the storage bucket. */
  url: string | null;
  luId?: string;
}

export function logVideoFileMissing(event: PlaybackEvent): void {
  logEventPostHog('dev_video_file_missing', { ...event });
}

export function logVideoPlaybackError(event: PlaybackEvent): void {
  logEventPostHog('dev_video_playback_error', { ...event });
}

/** Whether a downloaded video is there, or may be. A missing or empty one is downloaded again. */
export async function checkVideoFile({ videoId }: SignState, path: string | null): Promise<boolean> {
  try {
    const file = path ? FileSystem.fileFromPath(path) : null;
    if (!file || (file.exists && file.size > 0)) return true;
    logVideoFileMissing({ videoId, url: getFileURL('SIGN-MP4-VIDEO', videoId) });
    // First the record goes, or the download would find that there is nothing to do
    await deleteDownloadedVideo(videoId);
    loadLuAsset('SIGN-MP4-VIDEO', videoId);
    return false;
  } catch (error) {
    report('chckVidFl', error);
    return true;
  }
}

/** The video plays on from the storage bucket, and we learn what happened. */
export function handlePlayerError(state: SignState, error: unknown): void {
  const { videoId, lu } = state;
  const now = Date.now();
  if (now - state.msLastNativeError < ERROR_PAUSE_MS) return;
  state.nativeErrorHistory.push({ ms: now, sourceUri: state._cachedSourceUri, error });
  const context = getSignPlaybackErrorContext(state);
  if (globalThis.devAssetFlashMessages) {
    setFlashMessage(`⚠️ Vid error: ${videoId} | ${context}`, FLASH_MS);
  }
  state.msLastNativeError = now;
  state.playSlowDueToInit = false;
  state.sourceIsInUse = false;

  const path = getFilePath('SIGN-MP4-VIDEO', videoId);
  // A connection that broke says nothing about a file that arrived meanwhile
  const fileFailed = !!path && state._cachedSourceUri === path;
  if (fileFailed) getAssetDownloadStateObj('SIGN-MP4-VIDEO', videoId)?.registerPlayError();
  state.redrawVideoLayer();
  saveStateVarsAsyncStorageInAWhile();
  notify(`Problems with sign ${videoId}`);
  const summary = getSignStateStrSummary(state);
  if (fileFailed) state.checkVideoFile(path);
  if (state.nativeErrorHistory.length > MOST_REPORTED_ERRORS) return;

  logVideoPlaybackError({ videoId, url: getFileURL('SIGN-MP4-VIDEO', videoId), luId: lu?.getId() });
  pushDebugLog(`failingSignState ntv ${videoId}`, summary);
  report(`!Vid ntv ${videoId} | ${context}`, error);
  report(`!Vid rdl ${videoId} ${lu?.getId()} | ${context}`, error);
  handleDownloadedVideoPlayFailure(videoId);
}

/** One report a run tells of a file whose name had to be changed for the device. */
export function handleDownloadedVideoPlayFailure(videoId: string): void {
  if (getSafeStorageId(videoId) === videoId || reportedPlayFailures.has(videoId)) return;
  if (!getAssetDownloadStateObj('SIGN-MP4-VIDEO', videoId)?.msDownload) return;
  reportedPlayFailures.add(videoId);
  report(`!VideoPlayFail ${videoId}`);
}
