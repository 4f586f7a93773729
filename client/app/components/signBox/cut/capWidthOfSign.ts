import { settings } from '@/state/core/settings';

/** Fraction of a recording's height that may be cropped to fill a wide box. */
const CUT_FRACTION = 0.1;

/** Limits the width of a low sign box, as on small screens, because recordings don't fill a wider one. */
export function capWidthOfSign({ width, height }: { width: number; height: number }): number {
  return Math.min(width, (height * settings.videoRatio) / (1 - CUT_FRACTION));
}
