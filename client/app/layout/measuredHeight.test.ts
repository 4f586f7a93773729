import { screen } from '@/platform/device/screen';
import { gState } from '@/state/core/gState';
import { sub, unsub } from '@/state/core/notify';
import { getNumber, removeItem, setItem } from '@/state/storage/keyValueStore';
import { saveMeasuredSize } from './measuredHeight';
import { getAvailableHeight, HEIGHT_KEY, screenWidth_native } from './units';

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
  Object.assign(screen, {
    width: 375,
    insets: { top: 0, bottom: 0 },
    softMenuBarHeight: null,
    leastHeight: 0,
  });
});

test('the measured size is used, its height is stored for the next launch, and the app re-renders once', () => {
  Object.assign(screen, { insets: { top: 30, bottom: 0 }, softMenuBarHeight: 48 });
  saveMeasuredSize({ width: 375, height: 900 });
  saveMeasuredSize({ width: 375, height: 900 });
  expect(getAvailableHeight()).toBe(822);
  expect(getNumber(HEIGHT_KEY)).toBe(822);
  expect(redraw).toHaveBeenCalledTimes(1);
  expect(gState.loggingLog).toHaveLength(1);
});

test('every change of the window re-renders, whatever another tab has stored', () => {
  saveMeasuredSize({ width: 375, height: 900 });
  setItem(HEIGHT_KEY, 700);
  saveMeasuredSize({ width: 375, height: 700 });
  expect(redraw).toHaveBeenCalledTimes(2);
  // A foldable is opened
  saveMeasuredSize({ width: 560, height: 700 });
  expect([screenWidth_native(), redraw.mock.calls.length]).toEqual([560, 3]);
});

test('a page has a minimum height', () => {
  screen.leastHeight = 600;
  saveMeasuredSize({ width: 844, height: 390 });
  expect([screenWidth_native(), getAvailableHeight()]).toEqual([360, 600]);
});

test('an invalid height is not stored', () => {
  saveMeasuredSize({ width: 375, height: 812 });
  redraw.mockClear();
  saveMeasuredSize({ width: 375, height: Number.NaN });
  saveMeasuredSize({ width: 375, height: Number.POSITIVE_INFINITY });
  expect(getNumber(HEIGHT_KEY)).toBe(812);
  expect(getAvailableHeight()).toBe(812);
  expect(redraw).not.toHaveBeenCalled();
});
