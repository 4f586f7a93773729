import { FileSystem } from '@/platform/storage/signFiles';
import { settings } from '@/state/core/settings';
import { getErrorText } from '@/state/logging/getErrorText';
import { getFileFolderForAssetType } from '@/state/signs/files/assetKinds';

export interface VideoFileList {
  /** File names. Undefined if the folder can't be read. */
  files?: string[];
  dirUri?: string;
  listError?: string;
  /** Error of the older file API, which is tried if the newer one fails. */
  legacyError?: string;
}

/** Lists the sign videos in the device's folder. */
export async function listVideoFiles(): Promise<VideoFileList> {
  const { documentDirectory } = FileSystem;
  if (!documentDirectory) return { listError: "This platform has no folder for the app's files." };
  const dirUri = `${documentDirectory}${settings.signLanguage}/${getFileFolderForAssetType('SIGN-MP4-VIDEO')}`;
  try {
    const entries = FileSystem.directoryFromPath(dirUri)!.list();
    const files = entries.filter((entry) => !('list' in entry)).map(({ name }) => decodeURIComponent(name));
    return { dirUri, files: files.sort() };
  } catch (error) {
    return { dirUri, listError: getErrorText(error), ...(await listInOlderWay(dirUri)) };
  }
}

async function listInOlderWay(dirUri: string): Promise<VideoFileList> {
  try {
    const names = await FileSystem.readDirectoryAsync?.(dirUri);
    return { files: names?.sort() };
  } catch (error) {
    return { legacyError: getErrorText(error) };
  }
}
