import { settings } from '@/state/core/settings';

/** So much of a recording's height may be cut away to fill a wide box. */
const CUT_FRACTION = 0.1;

/** The width of a sign box that is not as high as planned, as on small screens: recordings don't fill a wider one. */
export function capWidthOfSign({ width, height }: { width: number; height: number }): number {
  return Math.min(width, (height * settings.videoRatio) / (1 - CUT_FRACTION));
}
