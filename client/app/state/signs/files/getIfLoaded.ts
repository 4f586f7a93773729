import type { LanguageUnit } from '@/state/content/LanguageUnit';
import type { AssetType } from '@/state/core/signAssetTypes';
import { getAssetDownloadStateObj } from './getAssetDownloadStateObj';
import { getPreloadedAssetFun } from './getPreloadedAssetFun';

/** Whether an asset is available offline: downloaded, or part of the app. */
export function getIfLoaded(assetType: AssetType, luOrId: LanguageUnit | string): boolean {
  try {
    const isDownloaded = getAssetDownloadStateObj(assetType, luOrId)?.getIfAssumedValid();
    return isDownloaded || !!getPreloadedAssetFun(assetType, luOrId);
  } catch (error) {
    report('2db964b47b', error);
    return false;
  }
}
