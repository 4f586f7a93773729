import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { settings } from '@/state/core/settings';
import type { AssetType } from '@/state/core/signAssetTypes';
import { getFileEndingForAssetType, getStorageIdForLuAsset } from './assetKinds';

let missingRootWasLogged = false;

/** Returns the URL of a folder in the storage bucket, ending with "/". */
export function getBucketRootForAssetType(assetType: AssetType): string | null {
  const signs = `signs${settings.signFolderIncrement ?? ''}/medium-size`;
  const folders: Record<AssetType, string> = {
    'SIGN-JPG-IMAGE': `${signs}/jpg-images/`,
    'SIGN-MP4-VIDEO': `${signs}/mp4-videos/`,
    'SIGN-MP4-IMAGE': `${signs}/mp4-images/`,
    'LU-ILLUSTRATION-PNG-IMAGE': 'lu-illustrations/png-images/',
  };
  if (settings.bucketRoot) {
    if (!Object.hasOwn(folders, assetType)) throw new Error('0f5df615ec');
    return `${settings.bucketRoot}/${folders[assetType]}`;
  }
  if (!missingRootWasLogged) {
    console.log('[Assets] Skipping asset URL building: missing `settings.bucketRoot`');
  }
  missingRootWasLogged = true;
  return null;
}

/** Returns the URL of an asset in the storage bucket. */
export function getFileURL(assetType: AssetType, luOrId: LanguageUnit | string): string | null {
  if (!assetType) throw new Error('62f0218f60');
  if (!luOrId) throw new Error('2a1bb14c3d');
  const storageId = getStorageIdForLuAsset(assetType, luOrId);
  const root = storageId && getBucketRootForAssetType(assetType);
  if (!storageId || !root) return null;
  return root + encodeURIComponent(storageId) + getFileEndingForAssetType(assetType);
}
