import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getLU } from '@/state/content/languageUnits';
import type { AssetType } from '@/state/core/signAssetTypes';

interface AssetKind {
  folder: string;
  ending: string;
  isKeyedByVideoId: boolean;
}

const kinds: Record<AssetType, AssetKind> = {
  'SIGN-JPG-IMAGE': { folder: 'SIGN-JPG-IMAGES/', ending: '.jpg', isKeyedByVideoId: true },
  'SIGN-MP4-VIDEO': { folder: 'SIGN-MP4-VIDEOS/', ending: '.mp4', isKeyedByVideoId: true },
  'SIGN-MP4-IMAGE': { folder: 'SIGN-MP4-IMAGES/', ending: '.mp4', isKeyedByVideoId: true },
  'LU-ILLUSTRATION-PNG-IMAGE': {
    folder: 'LU-ILLUSTRATION-PNG-IMAGES/',
    ending: '.png',
    isKeyedByVideoId: false,
  },
};

function getKind(assetType: AssetType, errorCode: string): AssetKind {
  if (!Object.hasOwn(kinds, assetType)) throw new Error(errorCode);
  return kinds[assetType];
}

export function getFileEndingForAssetType(assetType: AssetType): string {
  return getKind(assetType, 'e2b7cd2bc9').ending;
}

/** Returns the folder of an asset type, ending with "/". */
export function getFileFolderForAssetType(assetType: AssetType): string {
  return getKind(assetType, 'd3374c2908').folder;
}

/** Returns a file name without the brackets that some devices refuse. */
export function getSafeStorageId(videoId: string): string {
  return videoId.replace(/[[\]]/g, '__');
}

export function convertToVideoIdIfLu(luOrVideoId: LanguageUnit | string): string | undefined {
  return typeof luOrVideoId === 'string' ? luOrVideoId : ensureLu(luOrVideoId).getVideoId();
}

export function convertToLuIdIfLu(luOrLuId: LanguageUnit | string): string {
  return typeof luOrLuId === 'string' ? luOrLuId : ensureLu(luOrLuId).getId();
}

function ensureLu(lu: LanguageUnit): LanguageUnit {
  if (lu?.objectType !== 'LanguageUnit') throw new Error('5e8b2faea3');
  return lu;
}

/** Returns the key of an asset's download record. */
export function getAssetKey(assetType: AssetType, luOrId: LanguageUnit | string): string {
  const isSign = Object.hasOwn(kinds, assetType) && kinds[assetType].isKeyedByVideoId;
  const key = isSign ? convertToVideoIdIfLu(luOrId) : convertToLuIdIfLu(luOrId);
  if (!key) throw new Error('5e8b2faea3');
  return key;
}

/** Returns the name of an asset's file without its extension, or null if the LU has no such asset. */
export function getStorageIdForLuAsset(assetType: AssetType, luOrId: LanguageUnit | string): string | null {
  if (!assetType) throw new Error('37b7a41aad');
  if (!luOrId) throw new Error('669f0b2860');
  if (getKind(assetType, 'b8f15a6bbc').isKeyedByVideoId) return convertToVideoIdIfLu(luOrId) ?? null;
  const lu = getLU(luOrId);
  if (!lu) {
    console.log(luOrId);
    throw new Error('d81535a393');
  }
  return lu.getConceptId() ?? null;
}
