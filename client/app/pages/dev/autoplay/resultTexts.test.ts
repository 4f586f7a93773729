import { countPages, describeDuration, describeTestResult, reportToText } from './resultTexts';

const session = { startTime: 1000 } as Parameters<typeof describeDuration>[0];

test.each([
  [59_500, '1m 0s'],
  [125_000, '2m 5s'],
  [undefined, '—'],
])('%s ms take %s', (ms, text) => {
  expect(describeDuration({ ...session, endTime: ms && 1000 + ms })).toBe(text);
});

test.each([
  [29, 'now'],
  [30, '1m'],
  [59.6 * 60, '1h'],
])('%s seconds ago is %s', (seconds, age) => {
  expect(describeTestResult({ time: Date.now() - seconds * 1000, result: 'failed' })).toBe(`❌ ${age}`);
});

test('a report without a text shows its error, and pages with the most steps come first', () => {
  const error = { message: 'No sign' };
  expect(reportToText({ args: [7, { page: 'Home' }, error], page: null })).toBe(
    'Page: (unknown)\nError: No sign',
  );
  expect(countPages(['Home', 'Lesson', 'Lesson'])).toEqual([
    ['Lesson', 2],
    ['Home', 1],
  ]);
});
