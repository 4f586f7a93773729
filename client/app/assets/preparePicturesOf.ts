import { build } from '@/platform/device/build';
import { preparePicturesOfApp } from '@/platform/video/preparedVideos';
import { type AssetId, assets } from './assets';

/** Prefetches pictures and animations in browsers. On phones they are bundled. */
export function preparePicturesOf(ids: AssetId[]): void {
  if (!build.isWeb) return;
  const files = ids.map((id) => Object(assets.get(id)) as { uri?: string });
  // An animation that fails to load is requested again when it is shown
  Promise.allSettled(files);
  preparePicturesOfApp(files.flatMap(({ uri }) => uri ?? []));
}
