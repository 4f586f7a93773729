import { FileSystem } from '@/platform/storage/signFiles';
import { gState } from '@/state/core/gState';
import { getAssetDownloadStateObj } from '@/state/signs/files/getAssetDownloadStateObj';
import { getFilePath } from '@/state/signs/files/getFilePath';

/**
 * Writes nonsense into every downloaded sign video, to see how the app gets over it. The records still say that the videos
 * are there. Returns the number of files that were destroyed.
 */
export async function destroyAllDownloads(): Promise<number> {
  const videoIds = Object.keys(gState.assetDownloadStateObjects['SIGN-MP4-VIDEO'] ?? {});
  return videoIds.filter(destroyDownload).length;
}

function destroyDownload(videoId: string): boolean {
  try {
    const path = getFilePath('SIGN-MP4-VIDEO', videoId);
    const file = path ? FileSystem.fileFromPath(path) : null;
    if (!file?.exists) return false;
    file.write(Math.random().toString(36));
    const record = getAssetDownloadStateObj('SIGN-MP4-VIDEO', videoId);
    if (record) record.fileDestroyedOnPurpuse = true;
    return true;
  } catch (error) {
    console.log('destroyAllDownloads error', error);
    return false;
  }
}
