import { screen } from '@/platform/device/screen';
import { gState } from '@/state/core/gState';
import { logToLogPage } from '@/state/core/logToLogPage';
import { notify } from '@/state/core/notify';
import { prodWrap } from '@/state/core/prodWrap';
import { getNumber, setItem } from '@/state/storage/keyValueStore';
import { heightLearnScreen, widthSignColumn } from './learnScreen/signColumn';
import { getAvailableHeight, getMetricsHeight, HEIGHT_KEY, screenWidth_native } from './units';

let highestHeight = 0;
let visibleHeight = Number.POSITIVE_INFINITY;

/** Returns how much of a page the window shows. Less than `getAvailableHeight()` in low windows, where pages are higher. */
export const getVisibleHeight = (): number => Math.min(visibleHeight, getAvailableHeight());

export function getHighestHeightInSession(): number {
  return Math.max(highestHeight, getAvailableHeight());
}

/** Stores the measured size of the root container, minus the system's bars. */
export function saveMeasuredSize({ width, height }: { width: number; height: number }): void {
  const { top, bottom: rawBottom } = screen.insets;
  const bottom = rawBottom || screen.softMenuBarHeight || 0;
  screen.width = width;
  keepHeight(height - top - bottom, { fullHeight: height, top, rawBottom, bottom });
  rerenderIfChanged();
}

/** Stores the height between the system's bars, above a native tab bar. */
export function saveUsableHeight(height: number): void {
  keepHeight(height, { fullHeight: height, top: 0, rawBottom: 0, bottom: 0 });
  rerenderIfChanged();
}

/** Returns a key of everything that sizes depend on, as a prop that re-renders memoized components. */
export function getScreenMeasures(): string {
  return [
    screenWidth_native(),
    getAvailableHeight(),
    getVisibleHeight(),
    screen.fontScale,
    heightLearnScreen(),
    widthSignColumn(),
  ].join(' ');
}

let renderedFor = getScreenMeasures();

function rerenderIfChanged(): void {
  const measures = getScreenMeasures();
  if (measures === renderedFor) return;
  renderedFor = measures;
  // The learn screen computes its sizes again when it renders
  gState.sizeParams = null;
  notify('ALL_FIELDS');
}

type HeightDetails = Parameters<typeof logAndroidHeightSnapshot>[1];

function keepHeight(measuredHeight: number, details: HeightDetails): void {
  const height = Math.max(measuredHeight, screen.leastHeight);
  if (measuredHeight > 0) visibleHeight = measuredHeight;
  if (!Number.isFinite(height) || height === globalThis.heightAndroidSafe) return;
  logAndroidHeightSnapshot(height, details);
  globalThis.heightAndroidSafe = height;
  highestHeight = Math.max(highestHeight, height);
  prodWrap(() => setItem(HEIGHT_KEY, height), HEIGHT_KEY);
}

export function logAndroidHeightSnapshot(
  height: number,
  details: { fullHeight: number; top: number; rawBottom: number; bottom: number },
): void {
  const stored = getNumber(HEIGHT_KEY);
  const { heightAndroidSafe } = globalThis;
  logToLogPage({
    categoryLevels: ['Screen sizing, Android', 'onLayout'],
    params: {
      onLayout: height,
      fullHeight: details.fullHeight,
      insetsTop: details.top,
      rawBottom: details.rawBottom,
      bottomUsed: details.bottom,
      global: heightAndroidSafe,
      mmkv: stored,
      initialWindowMetrics: getMetricsHeight(),
      dimensions: screen.height,
      frameHeight: screen.initialFrameHeight,
      insetsBottom: screen.insets.bottom,
      extraDimSoftMenuBar: screen.softMenuBarHeight,
      extraDimStatusBar: screen.statusBarHeight,
      extraDimRealHeight: screen.displayHeight,
      currentSource: heightAndroidSafe ? 'global' : stored ? 'mmkv' : 'metrics/dimensions',
    },
  });
}
