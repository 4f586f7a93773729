import { getFixtureCourse } from '@/state/content/fixtureCourse';
import { gState } from '@/state/core/gState';
import { getLUH } from '@/state/progress/getLUH';
import { FlashCardResponse } from './completions';
import { LanguageUnitHistory } from './LanguageUnitHistory';
import type { StoredRecord } from './storedRecord';

const DAY_MS = 86_400_000;
const at = (day: number, hour = 12) => new Date(2026, 0, day, hour);
const response = (when: Date, answerWasCorrect: boolean) => ({
  objectType: 'TaskResponse',
  when,
  taskType: 'SPELL_FROM_VIDEO',
  answerWasCorrect,
});

beforeEach(() => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
  jest.useFakeTimers({ now: at(20) });
});
afterEach(() => {
  jest.useRealTimers();
});

/** R: right, W: wrong, M: taken for another sign, S: shown. */
function play(moments: [Date, string][]): LanguageUnitHistory {
  const luh = new LanguageUnitHistory({ luId: 'Hello' });
  for (const [time, kind] of moments) {
    jest.setSystemTime(time);
    if (kind === 'R') luh.userRespondedToFlashCard(new FlashCardResponse({ when: time, selfRating: 3 }));
    if (kind === 'W') luh.userRespondedToFlashCard(new FlashCardResponse({ when: time, selfRating: 2 }));
    if (kind === 'M') luh.userWronglyGaveThisLuAsAnswer();
    if (kind === 'S') luh.wasShownInTask();
  }
  return luh;
}

const stories: [string, [Date, string][], StoredRecord][] = [
  ['a first right answer', [[at(1), 'R']], { cc: 1, sc: 1, scd: 1, ls: at(1).getTime(), cse: 1, ssd: 1 }],
  [
    'two on one day, one ten days later',
    [
      [at(1, 9), 'R'],
      [at(1, 21), 'R'],
      [at(11), 'R'],
    ],
    { cc: 3, sc: 3, scd: 2, ssd: 2 },
  ],
  [
    'a mistake in between',
    [
      [at(1, 9), 'R'],
      [at(1, 10), 'W'],
      [at(1, 11), 'R'],
    ],
    { cc: 2, cw: 1, sc: 1, sw: undefined, scd: undefined },
  ],
  [
    'taken for another sign',
    [
      [at(1), 'R'],
      [at(2), 'M'],
    ],
    { sc: undefined, scd: undefined, cim: 1, sim: 1, cw: undefined },
  ],
  ['only shown', [[at(1), 'S']], { cse: 1, ssd: 1, s: at(1).getTime(), cc: undefined }],
];

test.each(stories)('%s', (_name, moments, expected) => {
  const luh = play(moments);
  for (const [key, value] of Object.entries(expected)) expect([key, luh[key as 'cc']]).toEqual([key, value]);
});

test.each([
  ['never seen', { sc: 50, cc: 50 }, 0.1, 1],
  ['learned just now', { sc: 1, scd: 1, cc: 1, ls: 0, s: 0 }, 1.85, 2.5],
  ['known well three days ago', { sc: 3, scd: 2, cc: 9, ls: 3, s: 3 }, 3.2, 3],
  ['the same with a mistake two days ago', { sc: 3, scd: 2, cc: 9, ls: 3, s: 3, lm: 2 }, 2.24, 2.5],
  ['a mistake exactly a day ago', { sc: 5, cc: 99, ls: 30, s: 14, lim: 1 }, 3 * 0.7, 2.5],
  ['known by heart, but long ago', { sc: 50, scd: 50, cc: 999, ls: 31, s: 31 }, 4.5 * 0.7, 3],
])('%s: the recall score fits', (_name, daysAgo: StoredRecord, score, bucket) => {
  const params = Object.fromEntries(
    Object.entries(daysAgo).map(([key, value]) => [
      key,
      ['ls', 's', 'lm', 'lim'].includes(key) ? Date.now() - value * DAY_MS : value,
    ]),
  );
  const luh = new LanguageUnitHistory({ luId: 'Hello', ...params });
  expect(luh.getRecallScoreFloat()).toBeCloseTo(score, 2);
  expect(luh.getRecallScore()).toBe(bucket);
});

test('a clock that restarts in 1970 does not make signs count as forgotten', () => {
  const seen = Date.now();
  jest.setSystemTime(0);
  expect(new LanguageUnitHistory({ luId: 'Hello', s: seen }).s).toBe(seen);
});

test('a history of an older app is counted once, without its broken answers', () => {
  const luh = new LanguageUnitHistory({
    languageUnitId: 'Hello',
    cc: 77,
    taskResponsesAndFlashCardResponses: [
      response(at(5), true),
      { objectType: 'TaskResponse' },
      response(at(10), true),
      response(at(11), false),
      response(at(11), true),
      { objectType: 'FlashCardResponse', when: at(12).toISOString(), userRatingOfOwnComprehension: 3 },
    ],
    timesGivenWronglyAsAnswer: [at(3), at(4)],
  });
  expect(JSON.parse(JSON.stringify(luh))).toEqual({
    luId: 'Hello',
    objectType: 'LanguageUnitHistory',
    ...{ cc: 4, sc: 2, ls: at(12).getTime(), scd: 3, cw: 1, lm: at(11).getTime() },
    ...{ cim: 2, lim: at(4).getTime(), cse: 5, s: at(12).getTime() },
  });
});

test('histories are found under the spellings that sign ids had before', () => {
  const content = getFixtureCourse();
  content.LUs['blaa_baer'] = { videoId: 'FIX_0001[98s]' };
  gState.contentData = content;
  const luh = new LanguageUnitHistory({ luId: 'blå bær' });
  gState.languageUnitHistoriesByLuId = { 'blå bær': luh };
  expect(getLUH('blaa_baer')).toBe(luh);
  expect(getLUH('Hello')).toBeUndefined();
  expect(() => getLUH('No such sign')).toThrow('5198f55290');
});
