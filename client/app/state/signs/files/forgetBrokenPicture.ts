import type { LanguageUnit } from '@/state/content/LanguageUnit';
import type { AssetType } from '@/state/core/signAssetTypes';
import { saveStateVarsAsyncStorageInAWhile } from '@/state/storage/setPermVars';
import { getAssetDownloadStateObj } from './getAssetDownloadStateObj';
import { getFilePath } from './getFilePath';

/**
 * A downloaded picture that can't be shown, because its file is missing or broken, comes from the bucket until it has been
 * downloaded again. False when the picture was not from a file: then the connection failed.
 */
export function forgetBrokenPicture(
  assetType: AssetType,
  luOrId: LanguageUnit | string,
  source: string | number,
): boolean {
  if (typeof source !== 'string' || source !== getFilePath(assetType, luOrId)) return false;
  getAssetDownloadStateObj(assetType, luOrId)?.registerPlayError();
  saveStateVarsAsyncStorageInAWhile();
  return true;
}
