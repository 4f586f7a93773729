import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { gState } from '@/state/core/gState';
import {
  type AssetDownloadStateObjects,
  type AssetType,
  type DownloadableAssetType,
  downloadableAssetTypes,
  type StoredDownloadState,
} from '@/state/core/signAssetTypes';
import { AssetDownloadState } from './AssetDownloadState';
import { getAssetKey } from './assetKinds';

type Records = Record<string, AssetDownloadState | StoredDownloadState>;

/** Returns the download record of an asset. Never throws: with damaged records, the asset is downloaded again. */
export function getAssetDownloadStateObj(
  assetType: AssetType,
  luOrId: LanguageUnit | string,
): AssetDownloadState | null {
  try {
    const key = getAssetKey(assetType, luOrId);
    const records = getRecordsOfType(assetType);
    const record = Object.hasOwn(records, key) ? records[key] : undefined;
    if (!record) return null;
    if (record instanceof AssetDownloadState) return record;
    const revived = new AssetDownloadState(record);
    records[key] = revived;
    return revived;
  } catch (error) {
    report('31fe33a48e', error);
    return null;
  }
}

function getRecordsOfType(assetType: AssetType): Records {
  if (!gState.assetDownloadStateObjects) {
    report('eb5417ee71');
    gState.assetDownloadStateObjects = {};
  }
  const map = gState.assetDownloadStateObjects as Record<string, Records>;
  for (const type of downloadableAssetTypes) map[type] ??= {};
  if (!map[assetType]) {
    report('84a9afbe2d');
    map[assetType] = {};
  }
  return map[assetType];
}

interface NewRecordParams {
  assetDownloadStateObjects: AssetDownloadStateObjects;
  assetType: AssetType;
  luOrVideoId: LanguageUnit | string;
  /** The stored record. */
  argsFromAsyngStorage?: AssetDownloadState | StoredDownloadState;
}

/** Returns the download record of an asset. Creates it if there is none. */
export function initAssetDownloadStateObj(params: NewRecordParams): AssetDownloadState {
  const { assetDownloadStateObjects, assetType, luOrVideoId, argsFromAsyngStorage = {} } = params;
  if (!assetDownloadStateObjects) throw new Error('be2ce4f87a');
  const key = getAssetKey(assetType, luOrVideoId);
  const existing = getAssetDownloadStateObj(assetType, luOrVideoId);
  if (existing) return existing;
  if (argsFromAsyngStorage instanceof AssetDownloadState) return argsFromAsyngStorage;
  const record = new AssetDownloadState(argsFromAsyngStorage);
  assetDownloadStateObjects[assetType as DownloadableAssetType]![key] = record;
  return record;
}
