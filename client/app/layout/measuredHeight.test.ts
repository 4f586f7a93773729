import { screen } from '@/platform/device/screen';
import { gState } from '@/state/core/gState';
import { sub, unsub } from '@/state/core/notify';
import { getNumber, removeItem } from '@/state/storage/keyValueStore';
import { saveMeasuredHeight } from './measuredHeight';
import { getAvailableHeight, HEIGHT_KEY } from './units';

const redraw = jest.fn();

beforeEach(() => {
  sub('ALL_FIELDS', redraw);
  redraw.mockClear();
  gState.loggingLog = [];
});

afterEach(() => {
  unsub('ALL_FIELDS', redraw);
  globalThis.heightAndroidSafe = undefined;
  removeItem(HEIGHT_KEY);
  Object.assign(screen, { insets: { top: 0, bottom: 0 }, softMenuBarHeight: null });
});

test('the measured height is used, kept for the next start, and drawn once', () => {
  Object.assign(screen, { insets: { top: 30, bottom: 0 }, softMenuBarHeight: 48 });
  saveMeasuredHeight(900);
  saveMeasuredHeight(900);
  expect(getAvailableHeight()).toBe(822);
  expect(redraw).toHaveBeenCalledTimes(1);
  expect(gState.loggingLog).toHaveLength(1);

  // The next start measures the same: nothing is drawn again.
  globalThis.heightAndroidSafe = undefined;
  saveMeasuredHeight(900);
  expect(redraw).toHaveBeenCalledTimes(1);
});

test('a bar whose height the device does not tell counts as none', () => {
  saveMeasuredHeight(700);
  expect(getNumber(HEIGHT_KEY)).toBe(700);
});

test('what is no height is not kept', () => {
  saveMeasuredHeight(Number.NaN);
  saveMeasuredHeight(Number.POSITIVE_INFINITY);
  expect(getNumber(HEIGHT_KEY)).toBeNull();
  expect(getAvailableHeight()).toBe(812);
  expect(redraw).not.toHaveBeenCalled();
});
