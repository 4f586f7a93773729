import { build } from '@/platform/device/build';
import { preparePicturesOfApp } from '@/platform/video/preparedVideos';
import { type AssetId, assets } from './assets';

/** Lets browsers fetch pictures and animations before they are shown. On phones they come with the app. */
export function preparePicturesOf(ids: AssetId[]): void {
  if (!build.isWeb) return;
  const files = ids.map((id) => Object(assets.get(id)) as { uri?: string });
  // An animation that doesn't come now is asked for again when it is shown
  Promise.allSettled(files);
  preparePicturesOfApp(files.flatMap(({ uri }) => uri ?? []));
}
