import { gState, State } from '@/state/core/gState';
import { secondaryStorage } from '@/state/storage/secondaryStorage';
import type { DayEntry } from '@/state/time/streakDays';
import { clearActivitySinceLaunch } from './activeDays';
import { considerCalculatingStreakStuff } from './considerCalculatingStreakStuff';
import { getStreakCount, getStreakCountRecord } from './getStreakCount';
import { getStreakWeekRowDays } from './getStreakWeekRowDays';

jest.useFakeTimers();

/** Times in March 2026, when many countries change to summer time. */
const at = (dayOfMarch: number, hour: number, minute = 0) => new Date(2026, 2, dayOfMarch, hour, minute);

function finishLesson(when = new Date()): void {
  secondaryStorage.addVal('STREAK_MS', when.getTime());
}

beforeEach(() => {
  startAnew();
  jest.setSystemTime(at(20, 12));
});

function startAnew(): void {
  Object.assign(gState, new State());
  secondaryStorage.reset();
  clearActivitySinceLaunch();
}

/** Returns the days as text: A2 is active, B1 is not, a point is a future day. */
const toText = (days: DayEntry[] | null) =>
  days!
    .map(({ activeDay, empty, daysAgo }) => (empty ? '.' : `${activeDay ? 'A' : 'B'}${daysAgo}`))
    .join(' ');

test.each([
  ['nothing yet', [], 0, 0, 'B0', 'B0', 'B0 . . . . . .'],
  ['today', [0], 1, 1, 'A0', 'A0', 'A0 . . . . . .'],
  ['yesterday', [1], 1, 1, 'A1 B0', 'B0 A1', 'A1 B0 . . . . .'],
  ['a streak lives until the second missed day is over', [2], 1, 1, 'B0', 'B0 A2', 'A2 B1 B0 . . . .'],
  ['then it has ended', [3], 0, 1, 'B0', 'B0 A3', 'A3 B2 B1 B0 . . .'],
  [
    'single missed days are forgiven',
    [4, 2, 0],
    5,
    5,
    'A4 B3 A2 B1 A0',
    'A0 B1 A2 B3 A4',
    'A4 B3 A2 B1 A0 . .',
  ],
  ['two in a row are not', [5, 4, 1, 0], 2, 2, 'A1 A0', 'A0 A1 B2 A4 A5', 'A1 A0 . . . . .'],
  ['back after a week', [9, 8, 7], 0, 3, 'B0', 'B0 A7 A8 A9', 'B5 B4 B3 B2 B1 B0 .'],
  ['the clock was ahead', [0, -3], 1, 1, 'A0', 'A-3 B-2 A0', 'A0 . . A-3 . . .'],
])('%s', (_, daysAgo, count, record, chain, history, weekRow) => {
  for (const days of daysAgo) finishLesson(at(20 - days, 12));
  expect([getStreakCount(), getStreakCountRecord()]).toEqual([count, record]);
  expect(toText(gState.streakArr)).toBe(chain);
  expect(toText(gState.streakArrFullHistory)).toBe(history);
  expect(toText(getStreakWeekRowDays())).toBe(weekRow);
  expect(gState.streakWillExtendOnCompletion).toBe(!daysAgo.includes(0));
});

test('a day lasts until four in the morning', () => {
  finishLesson(at(19, 22));
  jest.setSystemTime(at(20, 3, 59));
  finishLesson();
  expect([getStreakCount(), gState.streakWillExtendOnCompletion]).toEqual([1, false]);
  jest.setSystemTime(at(20, 4));
  considerCalculatingStreakStuff();
  expect(gState.streakWillExtendOnCompletion).toBe(true);
  finishLesson();
  considerCalculatingStreakStuff();
  expect(getStreakCount()).toBe(2);
});

test('repeating one lesson every day makes a streak, also in an app left open', () => {
  const counts = [];
  for (let day = 25; day <= 31; day++) {
    jest.setSystemTime(at(day, 9));
    considerCalculatingStreakStuff();
    finishLesson();
    considerCalculatingStreakStuff();
    counts.push(getStreakCount());
  }
  expect(counts).toEqual([1, 2, 3, 4, 5, 6, 7]);
});

test('a corrected clock that was a year ahead does not stop the streak', () => {
  jest.setSystemTime(new Date(2027, 2, 20, 12));
  considerCalculatingStreakStuff();
  jest.setSystemTime(at(20, 12));
  finishLesson(at(19, 12));
  considerCalculatingStreakStuff();
  expect(getStreakCount()).toBe(1);
});

test('a log-out clears the streak', () => {
  finishLesson();
  expect(getStreakCount()).toBe(1);
  startAnew();
  expect(getStreakCount()).toBe(0);
});
