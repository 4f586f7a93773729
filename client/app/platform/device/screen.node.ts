import type { DeviceScreen } from './screen';

/** The reference screen of the design. */
export const screen: DeviceScreen = {
  width: 375,
  height: 812,
  initialFrameHeight: null,
  insets: { top: 0, bottom: 0 },
  fontScale: 1,
  softMenuBarHeight: null,
  statusBarHeight: null,
  displayHeight: 812,
  leastHeight: 0,
  hasOnScreenKeyboard: true,
};
