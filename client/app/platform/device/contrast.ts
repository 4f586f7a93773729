import { AccessibilityInfo } from 'react-native';
import { build } from './build';

/**
 * Whether the system asks for more contrast, and whether a browser replaces our light backgrounds by black for that. Tests
 * set both.
 */
export const contrast = { isHigh: false, isDark: false };

const update = (isHigh: boolean) => {
  contrast.isHigh = isHigh;
};
const ask = build.isIos
  ? AccessibilityInfo.isDarkerSystemColorsEnabled
  : AccessibilityInfo.isHighTextContrastEnabled;
ask().then(update, () => undefined);
AccessibilityInfo.addEventListener(
  build.isIos ? 'darkerSystemColorsChanged' : 'highTextContrastChanged',
  update,
);
