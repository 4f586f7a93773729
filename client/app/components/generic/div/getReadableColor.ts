import { palette } from '@/layout/palette';
import { contrast } from '@/platform/device/contrast';
import { getHexColorMix } from '@/state/basics/getHexColorMix';

const INK = palette.headline;
/** Share of the original color in the mix with dark ink, which makes light colors readable on white. */
const SHARE_OF_COLOR = 0.45;

/** Returns the color for text and lines. It is darker if the system asks for more contrast. */
export function getReadableColor<Color>(color: Color): Color | string {
  if (!contrast.isHigh || typeof color !== 'string') return color;
  const isDrawn = /^#[\da-f]{6}$/i.test(color) && color.toLowerCase() !== '#ffffff';
  return isDrawn ? getHexColorMix(color, INK, SHARE_OF_COLOR) : color;
}

/** Returns the color for text on a light background: white text becomes dark if the system asks for more contrast. */
export function getColorOnLight(color: string): string {
  return contrast.isHigh ? INK : color;
}
