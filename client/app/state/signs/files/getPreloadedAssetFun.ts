import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getLU } from '@/state/content/languageUnits';
import { settings } from '@/state/core/settings';
import type { AssetType } from '@/state/core/signAssetTypes';
import { convertToVideoIdIfLu } from './assetKinds';

const { jpgSources, mp4Sources, pngIllustrations } = settings;
const notedAsMissing = new Set<string>();

/** Returns the function that loads an asset from the app's bundle, or undefined if the bundle lacks it. */
export function getPreloadedAssetFun(
  assetType: AssetType,
  luOrId: LanguageUnit | string,
): (() => number) | undefined | false {
  try {
    switch (assetType) {
      case 'SIGN-JPG-IMAGE':
        return find(jpgSources, convertToVideoIdIfLu(luOrId));
      case 'SIGN-MP4-VIDEO':
        return find(mp4Sources, convertToVideoIdIfLu(luOrId));
      case 'LU-ILLUSTRATION-PNG-IMAGE':
        return findIllustration(luOrId);
      default:
        throw new Error(`There are no built-in files of type ${assetType}`);
    }
  } catch (error) {
    report('7ff7414c0f', error);
    return false;
  }
}

function find<Value>(table: Record<string, Value>, id: string | undefined): Value | undefined {
  return id && Object.hasOwn(table, id) ? table[id] : undefined;
}

function findIllustration(luOrId: LanguageUnit | string): (() => number) | undefined {
  const lu = typeof luOrId === 'string' ? luOrId && getLU(luOrId) : luOrId;
  const luId = typeof luOrId === 'string' ? luOrId : luOrId.getId();
  const conceptId = lu ? lu.getConceptId() : undefined;
  const found = find(pngIllustrations, luId) ?? find(pngIllustrations, conceptId);
  if (!found) noteMissingIllustration(luId, conceptId, lu ? lu.getVideoIds()?.length : undefined);
  return found;
}

function noteMissingIllustration(luId: string, conceptId?: string, videoIdsCount?: number): void {
  const key = JSON.stringify([luId, conceptId]);
  if (notedAsMissing.has(key)) return;
  notedAsMissing.add(key);
  const details = { luId, conceptId, hasLuIdAsset: false, hasConceptIdAsset: false, videoIdsCount };
  console.log('Missing LU illustration asset', details);
}
