import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getAssetDownloadStateObj } from './getAssetDownloadStateObj';
import { getPreloadedAssetFun } from './getPreloadedAssetFun';
import type { AssetType } from './types';

/** Whether an asset can be shown without the network: it was downloaded, or it came with the app. */
export function getIfLoaded(assetType: AssetType, luOrId: LanguageUnit | string): boolean {
  try {
    const isDownloaded = getAssetDownloadStateObj(assetType, luOrId)?.getIfAssumedValid();
    return isDownloaded || !!getPreloadedAssetFun(assetType, luOrId);
  } catch (error) {
    report('2db964b47b', error);
    return false;
  }
}
