import { FileSystem } from '@/platform/storage/signFiles';
import { settings } from '@/state/core/settings';
import { preloadableAssetTypes } from '@/state/core/signAssetTypes';
import { getFileFolderForAssetType } from './assetKinds';
import { deleteOldVideoFilesMaybe, getDownloadedAssetDeleteVersion } from './deleteOldVideoFilesMaybe';

let isDone = false;

/** Creates the folders for downloaded signs, once per launch. Never throws: without folders, signs are streamed. */
export async function prepareForLuAssetLoading(): Promise<void> {
  if (isDone) return;
  isDone = true;
  const { documentDirectory } = FileSystem;
  if (!documentDirectory) {
    console.log('[Assets] Skipping prepareForLuAssetLoading: FileSystem.Paths not available');
    return;
  }
  try {
    const path = `${documentDirectory}${settings.signLanguage}/`;
    createFolder(path);
    console.log(
      '[prepareForLuAssetLoading] downloadedAssetDeleteVersion:',
      getDownloadedAssetDeleteVersion(),
    );
    deleteOldVideoFilesMaybe(FileSystem.directoryFromPath(path)!);
    for (const type of preloadableAssetTypes) createFolder(path + getFileFolderForAssetType(type));
  } catch (error) {
    console.log('[Assets] Skipping prepareForLuAssetLoading due to error', error);
  }
}

function createFolder(path: string): void {
  FileSystem.directoryFromPath(path)?.create({ intermediates: true, idempotent: true });
}
