import { FileSystem } from '@/platform/storage/signFiles';
import { getClipName } from '@/state/content/getClipName';
import { getLUFromVideoId } from '@/state/content/languageUnits';
import { gState } from '@/state/core/gState';
import { saveStateVarsAsyncStorageInAWhile } from '@/state/storage/setPermVars';
import { removeFromDownloadedMP4sLuLists } from './downloadedLus';
import { getFilePath } from './getFilePath';
import { forgetRecentDownload } from './loadLuAsset';

/** Deletes the file of one sign video and its record. Whoever asks for the video again gets it downloaded again. */
export async function deleteDownloadedVideo(videoId: string): Promise<void> {
  if (!videoId) return;
  try {
    const path = getFilePath('SIGN-MP4-VIDEO', videoId);
    const file = path ? FileSystem.fileFromPath(path) : null;
    if (file?.exists) file.delete();
  } catch (error) {
    report('delVidFile', error);
  }
  forgetRecentDownload('SIGN-MP4-VIDEO', videoId);
  const { assetDownloadStateObjects } = gState;
  const videos = assetDownloadStateObjects['SIGN-MP4-VIDEO'];
  if (!videos || !Object.hasOwn(videos, videoId)) return;
  delete videos[videoId];
  removeFromDownloadedMP4sLuLists(getLUFromVideoId(videoId));
  saveStateVarsAsyncStorageInAWhile({ assetDownloadStateObjects });
}

/** Nobody asks for the old video of a sign that was corrected: the new one has another id. */
export async function deleteEarlierVersions(videoId: string): Promise<void> {
  const name = getClipName(videoId);
  for (const other of Object.keys(gState.assetDownloadStateObjects['SIGN-MP4-VIDEO'] ?? {})) {
    if (other !== videoId && getClipName(other) === name) await deleteDownloadedVideo(other);
  }
}
