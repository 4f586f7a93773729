import { FileSystem } from '@/platform/storage/signFiles';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { settings } from '@/state/core/settings';
import type { AssetType } from '@/state/core/signAssetTypes';
import {
  getFileEndingForAssetType,
  getFileFolderForAssetType,
  getSafeStorageId,
  getStorageIdForLuAsset,
} from './assetKinds';

/** Returns the path of an asset on the device, whether or not it exists. Null in browsers, which have no folder. */
export function getFilePath(assetType: AssetType, luOrId: LanguageUnit | string): string | null {
  const { documentDirectory } = FileSystem;
  if (!documentDirectory) {
    console.log('[Assets] Skipping getFilePath: FileSystem.documentDirectory not available');
    return null;
  }
  const storageId = getStorageIdForLuAsset(assetType, luOrId);
  if (!storageId) return null;
  // Ids come from the server, so reject path traversal
  if (/[/\\]|^\.\.?$/.test(storageId)) return null;
  const hasSafeName = assetType === 'SIGN-MP4-VIDEO' || assetType === 'SIGN-JPG-IMAGE';
  const name = hasSafeName ? getSafeStorageId(storageId) : storageId;
  const folder = `${documentDirectory}${settings.signLanguage}/${getFileFolderForAssetType(assetType)}`;
  return folder + name + getFileEndingForAssetType(assetType);
}
