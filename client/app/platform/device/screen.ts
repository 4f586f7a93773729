import { Dimensions, PixelRatio, StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { build } from './build';
import { getUnzoomedHeight } from './getUnzoomedHeight';

/** What the device says about its screen, in layout pixels. Tests set single fields. */
export interface DeviceScreen {
  /** Width of the window: at start as the system tells it, then as it is measured. */
  width: number;
  /** Height of the window now. */
  height: number;
  /** What the system knew of the window before anything was drawn. */
  initialFrameHeight: number | null;
  /** What the system's bars cover. Android may not know it before the first drawing, and people change their bars. */
  insets: { top: number; bottom: number };
  /** How much larger than asked the system draws texts. People change it while the app is in the background. */
  fontScale: number;
  /** Nothing where the device has no bar of soft keys, or does not tell. */
  softMenuBarHeight: number | null;
  statusBarHeight: number | null;
  /** The whole display, bars included. */
  displayHeight: number;
  /** A page in a lower window is as high as this, and scrolls. Zero on phones, where apps stand upright. */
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

/** On a phone held sideways nobody could read a page that fits. */
const LEAST_HEIGHT_WIDE = 600;
/** Browsers take no more than this for their own bars. */
const MAX_HEIGHT_OF_BROWSER_BARS = 200;

/** Pages are as high as without the browser's zoom, which makes the window lower, so that all on them grows with it. */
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
