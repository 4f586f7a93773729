import { getFontScale, getTextEnlargement } from '@/layout/fontScale';
import { build } from '@/platform/device/build';

/** Phones apply a text's limit themselves. Browsers don't, and the developers' font scale ignores it. */
const getIfPlatformLimits = () => !build.isWeb && !globalThis.devFontScaleMultiplier;

/** Sizes already include the developers' font scale. */
const getScaleOfPlatform = () => (globalThis.devFontScaleMultiplier ? 1 : getFontScale());

export function getSizeToRender(size: number, maxFontScale?: number): number {
  return getIfPlatformLimits() ? size : (size * getTextEnlargement(maxFontScale)) / getScaleOfPlatform();
}

/**
 * Returns the size with which to estimate a text that has its own `maxFontScale`, because estimates assume the
 * default one.
 */
export function getSizeToEstimate(sizeToRender: number, maxFontScale?: number): number {
  const scale = getIfPlatformLimits() ? getTextEnlargement(maxFontScale) : getScaleOfPlatform();
  return (sizeToRender * scale) / getTextEnlargement();
}
