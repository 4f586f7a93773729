import { getFontScale, getTextEnlargement } from '@/layout/fontScale';
import { build } from '@/platform/device/build';

/** Phones apply a text's limit themselves. Browsers don't, and the developers' font scale ignores it. */
const getIfPlatformLimits = () => !build.isWeb && !globalThis.devFontScaleMultiplier;

/** Sizes already include the developers' font scale. */
const getScaleOfPlatform = () => (globalThis.devFontScaleMultiplier ? 1 : getFontScale());

export function getSizeToRender(size: number, maxFontScale?: number): number {
  return getIfPlatformLimits() ? size : (size * getTextEnlargement(maxFontScale)) / getScaleOfPlatform();
}

/** Returns the font size for estimating a text with its own `maxFontScale`: estimates assume the default. */
export function getSizeToEstimate(sizeToRender: number, maxFontScale?: number): number {
  const scale = getIfPlatformLimits() ? getTextEnlargement(maxFontScale) : getScaleOfPlatform();
  return (sizeToRender * scale) / getTextEnlargement();
}
