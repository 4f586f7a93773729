import { FileSystem } from '@/platform/storage/signFiles';
import { gState } from '@/state/core/gState';
import { getAssetDownloadStateObj } from '@/state/signs/files/getAssetDownloadStateObj';
import { getFilePath } from '@/state/signs/files/getFilePath';

/**
 * Overwrites every downloaded sign video with random text, to test how the app recovers. Keeps the download records.
 * Returns the number of files.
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
