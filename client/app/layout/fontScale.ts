import { screen } from '@/platform/device/screen';
import { fs } from './units';

/** Texts grow with the font scale so far, unless they say otherwise. Zero means without limit. */
export const maxFontScaleDefault = 1.5;

/** How much larger people want their texts: the system's font scale, or the one that a developer tries out. */
export function getFontScale(): number {
  return globalThis.devFontScaleMultiplier || screen.fontScale;
}

/**
 * How much larger than its font size says a text comes out on screen. The system enlarges texts up to their limit; what a
 * developer tries out is in the sizes that `fs` gives, so there the limit only takes away.
 */
export function getTextEnlargement(maxFontScale = maxFontScaleDefault): number {
  const scale = getFontScale();
  const drawnScale = maxFontScale > 0 ? Math.min(scale, maxFontScale) : scale;
  return globalThis.devFontScaleMultiplier ? drawnScale / scale : drawnScale;
}

/** What `fs` of a font size or line height comes to on screen. */
export function getDrawnSize(sizeFS: number): number {
  return fs(sizeFS) * getTextEnlargement();
}
