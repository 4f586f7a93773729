import { screen } from '@/platform/device/screen';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { prodWrap } from '@/state/core/prodWrap';
import { logToLogPage } from '@/state/logging/logToLogPage';
import { getNumber, setItem } from '@/state/storage/keyValueStore';
import { getAvailableHeight, getMetricsHeight, HEIGHT_KEY } from './units';

let highestHeight = 0;

export function getHighestHeightInSession(): number {
  return Math.max(highestHeight, getAvailableHeight());
}

/**
 * Takes the height over which the root container was laid out, and keeps what the system's bars leave of it. When that
 * is news, everything is drawn again.
 */
export function saveMeasuredHeight(fullHeight: number): void {
  const { top, bottom: rawBottom } = screen.insets;
  const bottom = rawBottom || screen.softMenuBarHeight || 0;
  saveUsableHeight(fullHeight - top - bottom, { fullHeight, top, rawBottom, bottom });
}

/** Between the system's bars, and above the platform's own tab bar where there is one. */
export function saveUsableHeight(
  measured: number,
  details = { fullHeight: measured, top: 0, rawBottom: 0, bottom: 0 },
): void {
  if (!Number.isFinite(measured) || measured === globalThis.heightAndroidSafe) return;

  const previous = getNumber(HEIGHT_KEY) || getMetricsHeight();
  logAndroidHeightSnapshot(measured, details);
  globalThis.heightAndroidSafe = measured;
  highestHeight = Math.max(highestHeight, measured);
  prodWrap(() => setItem(HEIGHT_KEY, measured), HEIGHT_KEY);
  if (measured === previous) return;
  // Planned for another height; the learn screen plans anew while it draws.
  gState.sizeParams = null;
  notify('ALL_FIELDS');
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
