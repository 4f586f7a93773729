import { screen } from '@/platform/device/screen';
import { fs } from './units';

/** Default limit of the font scale for a text. 0 is no limit. */
export const maxFontScaleDefault = 1.5;

/** Returns the system's font scale, or the one that a developer tries out. */
export function getFontScale(): number {
  return globalThis.devFontScaleMultiplier || screen.fontScale;
}

/**
 * Returns how much the system enlarges a text. A font scale that a developer tries out is included in `fs` already, so
 * there the limit only reduces it.
 */
export function getTextEnlargement(maxFontScale = maxFontScaleDefault): number {
  const scale = getFontScale();
  const drawnScale = maxFontScale > 0 ? Math.min(scale, maxFontScale) : scale;
  return globalThis.devFontScaleMultiplier ? drawnScale / scale : drawnScale;
}

/** Returns the height in pixels of an FS size on screen, including the system's font scale. */
export function getDrawnSize(sizeFS: number): number {
  return fs(sizeFS) * getTextEnlargement();
}
