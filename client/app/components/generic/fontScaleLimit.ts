import { getDevFontScaleMultiplier } from '@/layout/units';
import { screen } from '@/platform/screen';

/** Texts follow the system's font scale so far, unless they say otherwise. Zero means without limit. */
export const maxFontScaleDefault = 1.5;

function limit(size: number, fontScale: number, maxFontScale: number): number {
  return maxFontScale > 0 && fontScale > maxFontScale ? size * (maxFontScale / fontScale) : size;
}

/**
 * The size to draw a text with. The platform enlarges texts by the system's font scale and stops at the limit itself;
 * only the scale that developers try out is in the sizes already.
 */
export function getSizeToDraw(size: number, maxFontScale = maxFontScaleDefault): number {
  return limit(size, getDevFontScaleMultiplier(), maxFontScale);
}

/** The size to estimate a text with that is drawn at the given one: estimates follow the system without limit. */
export function getSizeToEstimate(sizeToDraw: number, maxFontScale = maxFontScaleDefault): number {
  return globalThis.devFontScaleMultiplier ? sizeToDraw : limit(sizeToDraw, screen.fontScale, maxFontScale);
}
