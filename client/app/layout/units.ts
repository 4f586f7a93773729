import { build } from '@/platform/device/build';
import { screen } from '@/platform/device/screen';
import { doEval } from '@/state/core/evalsObj';
import { getNumber } from '@/state/storage/keyValueStore';
import { taskLayoutParams } from './learnScreen/taskLayoutParams';

/** The screen for which all lengths and font sizes are written. */
const REFERENCE_WIDTH = 375;
const REFERENCE_HEIGHT = 812;
const REFERENCE_ASPECT = REFERENCE_WIDTH / REFERENCE_HEIGHT;
/** On screens wider than this times the reference aspect, lengths follow the height instead of the width. */
const MAX_WIDTH_TO_HEIGHT_FACTOR = 1.15;
const DEFAULT_LENGTH = 327;

/** Under it the height measured in this run is stored for the next one. */
export const HEIGHT_KEY = 'heightAndroidSafe';

const MAX_CONTENT_WIDTH_TO_HEIGHT = 0.6;
const CONTENT_MARGIN_CW = 48;

/** Phones and tablets held upright are filled. So are phones that a keyboard has made low. */
const MIN_WIDTH_TO_HEIGHT_WITH_STAGE = 5 / 6;
const MIN_WIDTH_WITH_STAGE = 500;

/** Phones draw texts a little larger than the browser does. */
const FONT_FACTOR_PHONE = 1.15;
const FONT_FACTOR_WEB_IN_DEVELOPMENT = 1.1;

/** A length written for the reference screen, in pixels of this screen. */
export function cw(length?: number, options?: { maxWidthToHeightFactor?: number }): number {
  if (length === 0) return 0;
  const maxFactor = options?.maxWidthToHeightFactor || MAX_WIDTH_TO_HEIGHT_FACTOR;
  const width = screenWidth_native();
  const aspectFactor = width / getAvailableHeight() / REFERENCE_ASPECT;
  const damping = aspectFactor > maxFactor ? maxFactor / aspectFactor : 1;
  return (length || DEFAULT_LENGTH) * (width / REFERENCE_WIDTH) * damping;
}

/** A font size written for the reference screen, in pixels of this screen. */
export function fs(size?: number): number {
  return doEval('fs', size) || cw(size) * getPlatformFontFactor() * getDevFontScaleMultiplier();
}

function getPlatformFontFactor(): number {
  if (!build.isWeb) return FONT_FACTOR_PHONE;
  return build.isDev ? FONT_FACTOR_WEB_IN_DEVELOPMENT : 1;
}

function isPositive(value: unknown): value is number {
  return typeof value === 'number' && Number.isFinite(value) && value > 0;
}

let storedMultiplierWasRead = false;

/** The developer panel sets it, in the global and in the store, to try out large texts. */
export function getDevFontScaleMultiplier(): number {
  if (!storedMultiplierWasRead && !isPositive(globalThis.devFontScaleMultiplier)) {
    storedMultiplierWasRead = true;
    const stored = readStoredNumber('devFontScaleMultiplier');
    if (stored) globalThis.devFontScaleMultiplier = stored;
  }
  return isPositive(globalThis.devFontScaleMultiplier) ? globalThis.devFontScaleMultiplier : 1;
}

function readStoredNumber(key: string): number | null {
  try {
    const stored = getNumber(key);
    return isPositive(stored) ? stored : null;
  } catch {
    return null;
  }
}

/** Width of the stage on which the app stands: the whole window, or on wide ones no more than its content needs. */
export function screenWidth_native(): number {
  const { width } = screen;
  const height = getAvailableHeight();
  const isWide = width >= MIN_WIDTH_WITH_STAGE && width > height * MIN_WIDTH_TO_HEIGHT_WITH_STAGE;
  return isWide ? height * MAX_CONTENT_WIDTH_TO_HEIGHT : width;
}

/** Read once, because every length asks for it until this run has measured. */
const heightOfEarlierRun = readStoredNumber(HEIGHT_KEY);

/** Height between the system's bars: as measured in this run, or in an earlier one, or as the system said at start. */
export function getAvailableHeight(): number {
  if (isPositive(globalThis.heightAndroidSafe)) return globalThis.heightAndroidSafe;
  return heightOfEarlierRun ?? getMetricsHeight();
}

export function getMetricsHeight(): number {
  const full = screen.initialFrameHeight ?? screen.height;
  const usable = full - screen.insets.top - screen.insets.bottom;
  return isPositive(usable) ? usable : full;
}

/** The screen's width, or less where content would get wider than that share of the height. */
export function widthIfConstrainedByRatio(
  ratio: number,
  options: { screenWidth?: number; screenHeight?: number } = {},
): number {
  const width = options.screenWidth ?? screenWidth_native();
  const height = options.screenHeight ?? getAvailableHeight();
  return width / height < ratio ? width : height * ratio;
}

export function widthMainLearnContent(): number {
  return widthIfConstrainedByRatio(MAX_CONTENT_WIDTH_TO_HEIGHT) - cw(CONTENT_MARGIN_CW);
}

/** Full-width buttons are as wide as the content. */
export const buttonWidth = widthMainLearnContent;

/** Width of all standard content: that of the buttons, so that everything on a page has common edges. */
export const standardWidth = buttonWidth;

export function fontSizeLearnContentHeader(): number {
  return fs(taskLayoutParams.taskHeader.fontSizeHeadersFS);
}

globalThis.cw = cw;
globalThis.fs = fs;
globalThis.standardWidth = standardWidth;
globalThis.widthMainLearnContent = widthMainLearnContent;
