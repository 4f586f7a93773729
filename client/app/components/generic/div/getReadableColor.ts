import { palette } from '@/layout/palette';
import { contrast } from '@/platform/device/contrast';
import { getHexColorMix } from '@/state/basics/getHexColorMix';

const INK = palette.headline;
/** So much of a colour is left that it can be told from others. On white, even the light ones can then be read. */
const SHARE_OF_COLOR = 0.45;

/** The colour of letters and lines: as it was chosen, or darker for those who ask their system for more contrast. */
export function getReadableColor<Color>(color: Color): Color | string {
  if (!contrast.isHigh || typeof color !== 'string') return color;
  const isDrawn = /^#[\da-f]{6}$/i.test(color) && color.toLowerCase() !== '#ffffff';
  return isDrawn ? getHexColorMix(color, INK, SHARE_OF_COLOR) : color;
}

/** Of letters on a light colour, where white ones were chosen. */
export function getColorOnLight(color: string): string {
  return contrast.isHigh ? INK : color;
}
