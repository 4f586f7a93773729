import { getTextLengthEstimate } from '@/layout/text/textWidth';
import { transObj } from '@/texts/trans';
import { calculateOptimalLayout } from './preferTwoLines';
import { SplitIntoLines } from './SplitIntoLines';
import { trans2Lines } from './trans2Lines';

const options = {
  fontFamily: 'Regular',
  fontSize: 20,
  maxPercentReduction: 0.25,
  minSecondLinePercent: 0.35,
  minLastLinePercent: 0.7,
};

/** Returns the width for a share of the text at the full font size. */
const getWidth = (text: string, share: number) => getTextLengthEstimate(text, 'Regular', 20) * share;

test('three lines become two balanced ones with a smaller font, within the limit', () => {
  const text = 'Learn to talk with your Deaf friends, one sign at a time, every day';
  const maxWidth = getWidth(text, 0.48);
  const full = calculateOptimalLayout({ ...options, text, maxWidth, maxPercentReduction: 0 });
  const layout = calculateOptimalLayout({ ...options, text, maxWidth });
  expect(full.lineArr).toHaveLength(3);
  expect(layout.lineArr).toHaveLength(2);
  expect(layout.fontSize).toBeLessThan(20);
  expect(layout.fontSize).toBeGreaterThanOrEqual(15);
  expect(layout.lineArr.join(' ')).toBe(text);
});

test('a text that fits on one line is left alone', () => {
  const layout = calculateOptimalLayout({ ...options, text: 'Hello there', maxWidth: 500 });
  expect(layout).toEqual({ fontSize: 20, lineArr: ['Hello there'] });
});

test('a text is broken at the blank after its middle, or at the last one before the limit', () => {
  const id = 'abc def ghij klmno';
  transObj[id] = {};
  const break2 = trans2Lines as (textId: string, splitLimit?: number) => unknown;
  expect(break2(id)).toBe('abc def ghij\nklmno');
  expect(break2(id, 10)).toBe('abc def\nghij klmno');
  expect(break2('unbroken')).toBe('unbroken');
  delete transObj[id];
});

test('the lines of a long text fit at the font size at which they are shown', () => {
  const text = 'Learn to talk with your Deaf friends, one sign at a time, every day of the week';
  const maxWidth = getWidth(text, 0.24);
  const element = SplitIntoLines({ text, fontSize: 20, maxWidth, sf3Lines: 0.9 });
  const { lines, fontSize } = element.props as { lines: string[]; fontSize: number };
  expect(lines.join(' ')).toBe(text);
  for (const line of lines) {
    expect(getTextLengthEstimate(line, 'Regular', fontSize)).toBeLessThanOrEqual(maxWidth);
  }
});
