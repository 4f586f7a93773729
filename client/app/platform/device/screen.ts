import { Dimensions, PixelRatio, StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { build } from './build';
import { getUnzoomedHeight } from './getUnzoomedHeight';

/** Facts about the screen, in layout pixels. Tests set single fields. */
export interface DeviceScreen {
  /** Width of the window: first as reported by the system, then as measured. */
  width: number;
  /** Current height of the window. */
  height: number;
  /** Height of the window before the first render. */
  initialFrameHeight: number | null;
  /** Heights covered by the system's bars. Android may report them only after the first render, and they can change. */
  insets: { top: number; bottom: number };
  /** The system's font scale. It can change while the app is in the background. */
  fontScale: number;
  /** Null if the device has no bar of soft keys, or doesn't report it. */
  softMenuBarHeight: number | null;
  statusBarHeight: number | null;
  /** Height of the display, including the system's bars. */
  displayHeight: number;
  /** Minimum height of a page: it scrolls in a lower window. 0 on phones, where the app is always upright. */
  leastHeight: number;
  /** Whether typing brings up a keyboard that covers part of the window. */
  hasOnScreenKeyboard: boolean;
}

function getSoftMenuBarHeight(): number | null {
  if (!build.isAndroid) return null;
  const hidden = Dimensions.get('screen').height - Dimensions.get('window').height;
  return Math.max(0, hidden - (StatusBar.currentHeight ?? 0));
}

function readFontScale(): number {
  try {
    const scales = [PixelRatio.getFontScale(), Dimensions.get('window').fontScale];
    return scales.find((scale) => Number.isFinite(scale) && scale > 0) ?? 1;
  } catch (error) {
    reportLocal('getFontScale', error);
    return 1;
  }
}

/** Minimum height of a page on a phone held sideways: a page that fits would be too small to read. */
const LEAST_HEIGHT_WIDE = 600;
/** Maximum height of a browser's own bars. */
const MAX_HEIGHT_OF_BROWSER_BARS = 200;

/** Returns the minimum height of a page: the window's without zoom, so that zoom enlarges the content. */
function getLeastHeight(): number {
  if (!build.isWeb) return 0;
  const canBeZoomed = matchMedia('(hover: hover)').matches;
  return Math.max(
    window.innerWidth > window.innerHeight ? LEAST_HEIGHT_WIDE : 0,
    canBeZoomed ? getUnzoomedHeight(window) - MAX_HEIGHT_OF_BROWSER_BARS : 0,
  );
}

export const screen: DeviceScreen = {
  width: Dimensions.get('window').width,
  get height() {
    return Dimensions.get('window').height;
  },
  initialFrameHeight: initialWindowMetrics?.frame.height ?? null,
  insets: {
    top: initialWindowMetrics?.insets.top ?? 0,
    bottom: initialWindowMetrics?.insets.bottom ?? 0,
  },
  fontScale: readFontScale(),
  get softMenuBarHeight() {
    return getSoftMenuBarHeight();
  },
  get statusBarHeight() {
    return StatusBar.currentHeight ?? null;
  },
  get displayHeight() {
    return Dimensions.get('screen').height;
  },
  get leastHeight() {
    return getLeastHeight();
  },
  hasOnScreenKeyboard: !build.isWeb || navigator.maxTouchPoints > 0,
};
