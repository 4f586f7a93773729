import { cw } from '@/layout/units';
import { type GlossHoleItem, getGlossHoleAnswerLines, getGlossHoleAnswerSizing } from './glossHoleAnswer';

const toText = (line: GlossHoleItem[]) =>
  line.map((item) => (item.type === 'hole' ? '[]' : item.text)).join('');
const gloss = { preHoleText: 'MY NAME', postHoleText: '', holeText: '', spaceFollowsHole: false };
const longText = 'YESTERDAY MY FRIEND GO-TO SCHOOL MEET TEACHER DEAF';

test('a sentence with room to spare keeps its size, whatever is in the hole', () => {
  const sizing = { sf: 1, fontSizeFS: 16, buttonHeightCW: 31, answerRowHeightPx: cw(31) };
  expect(getGlossHoleAnswerSizing(gloss)).toEqual(sizing);
  expect(getGlossHoleAnswerSizing({ ...gloss, holeText: 'M-I-A' })).toEqual(sizing);
});

test.each([
  ['a long sentence shrinks until it fits on one line', 'YESTERDAY MY FRIEND GO-TO SCHOOL', 0.76, 1],
  ['a very long one stays readable and goes on in the next line', longText, 0.75, 2],
])('%s', (_, preHoleText, size, lines) => {
  const { sf, answerRowHeightPx } = getGlossHoleAnswerSizing({ ...gloss, preHoleText });
  expect(sf).toBeCloseTo(size);
  expect(answerRowHeightPx).toBeCloseTo(cw(31 * sf) * lines);
});

test('lines break at blanks, and none begins or ends with one', () => {
  const lines = getGlossHoleAnswerLines({
    ...gloss,
    preHoleText: longText,
    postHoleText: 'AND INTERPRETER',
    spaceFollowsHole: true,
    fontSizeFS: 16,
    sf: 1,
  }).map(toText);
  expect(lines.length).toBeGreaterThan(1);
  expect(lines.map((line) => line.trim())).toEqual(lines);
  expect(lines.join('').replaceAll(' ', '')).toBe(`${longText}[]AND INTERPRETER`.replaceAll(' ', ''));
});
