import { build } from '@/platform/device/build';
import { screen } from '@/platform/device/screen';
import { gState } from '@/state/core/gState';
import { nonKeyboardHeight } from './barHeights';

test.each([
  // Android reports the keyboard's height above the system's bar, iOS its whole height
  ['Android', { isAndroid: true, isIos: false }, 412],
  ['an iPhone without a home button', { isAndroid: false, isIos: true }, 446],
])('a page ends just above the open keyboard of %s', (_, platform, height) => {
  Object.assign(build, platform);
  screen.insets = { top: 47, bottom: 34 };
  Object.assign(gState, { keyboardHeight: 400, keyboardIsOpened: true });
  globalThis.heightAndroidSafe = 812;
  expect(nonKeyboardHeight()).toBe(height);
  gState.keyboardIsOpened = false;
  expect(nonKeyboardHeight()).toBe(812);
});
