import { build } from '@/platform/device/build';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getFilePath } from '@/state/signs/files/getFilePath';
import { getFileURL } from '@/state/signs/files/getFileURL';
import { getIfLoaded } from '@/state/signs/files/getIfLoaded';
import { getPreloadedAssetFun } from '@/state/signs/files/getPreloadedAssetFun';

type PictureType = 'SIGN-JPG-IMAGE' | 'LU-ILLUSTRATION-PNG-IMAGE';

/** Returns the source of a picture: the app's bundle, the downloaded file, or its URL. */
export function getAssetSource(type: PictureType, id: LanguageUnit | string): string | number | null {
  return getLocalSource(type, id) ?? getFileURL(type, id);
}

function getLocalSource(type: PictureType, id: LanguageUnit | string): string | number | null {
  if (build.isWeb) return null;
  const loadShipped = getPreloadedAssetFun(type, id);
  if (loadShipped) return loadShipped();
  return getIfLoaded(type, id) ? getFilePath(type, id) : null;
}
