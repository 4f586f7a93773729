import { getTextEnlargement } from '@/layout/fontScale';

/**
 * The size to draw a text with. The platform enlarges texts by the system's font scale and stops at the limit itself;
 * only the scale that developers try out is in the sizes already.
 */
export function getSizeToDraw(size: number, maxFontScale?: number): number {
  return globalThis.devFontScaleMultiplier ? size * getTextEnlargement(maxFontScale) : size;
}

/** The size to estimate a text with whose limit may not be the usual one, which is all that estimates know. */
export function getSizeToEstimate(sizeToDraw: number, maxFontScale?: number): number {
  const sizeOnScreen = globalThis.devFontScaleMultiplier
    ? sizeToDraw
    : sizeToDraw * getTextEnlargement(maxFontScale);
  return sizeOnScreen / getTextEnlargement();
}
