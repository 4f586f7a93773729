import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';

/** Returns the size of a sign box from its width, its height, or both. */
export function getHeightAndWidthOfSign({ width, height }: { width?: number; height?: number }): {
  height: number;
  width: number;
} {
  if (!width && !height) throw new Error(`854f422f1f, ${width}, ${height}, ${gState.activePage}`);
  return {
    height: height || width! / settings.videoRatio,
    width: width || height! * settings.videoRatio,
  };
}
