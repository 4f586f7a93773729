import { getTextLengthEstimate } from '@/layout/text/textWidth';
import { fs } from '@/layout/units';
import { screen } from '@/platform/device/screen';
import {
  getAvailableTextWidth,
  getLineCountForTranslation,
  getMultiMatchOptionsLayout,
} from './multiMatchLayout';

afterEach(() => {
  Object.assign(screen, { width: 375, height: 812 });
});

test('short translations get the narrow column and rows of one line', () => {
  expect(getMultiMatchOptionsLayout({ textOptions: ['Tea', ''] })).toEqual(getMultiMatchOptionsLayout({}));
  const layout = getMultiMatchOptionsLayout({ textOptions: ['Tea'] });
  expect(layout).toMatchObject({ optionsSectionWidth: 327, numberOfLinesRight: 1, rowHeightNum: 43 });
  expect(layout.rightOptionWidth).toBeCloseTo(182.7);
  expect(layout.leftOptionWidth).toBeCloseTo(132.3);
});

test('a translation that no column holds in one line makes all rows taller', () => {
  const layout = getMultiMatchOptionsLayout({ textOptions: ['Tea', 'Nice to meet you all, friends'] });
  expect(layout).toMatchObject({ numberOfLinesRight: 2 });
  expect(layout.rowHeightNum).toBeCloseTo(2 * fs(18) + 20);
});

test.each([
  [320, 568],
  [375, 812],
  [412, 915],
  [768, 1024],
])('on %i × %i points the longest translation is not cut', (width, height) => {
  Object.assign(screen, { width, height });
  for (const text of ['Wonderful', 'Good afternoon', 'Nice to meet you', 'Mamma mia mamma m']) {
    const { rightOptionWidth, numberOfLinesRight } = getMultiMatchOptionsLayout({
      textOptions: [text, 'Tea'],
    });
    const available = getAvailableTextWidth(rightOptionWidth);
    const drawn = getTextLengthEstimate(text, 'Regular', fs(15));
    expect(drawn).toBeLessThan(available * numberOfLinesRight);
    if (numberOfLinesRight === 1) expect(drawn).toBeLessThan(available * 0.97);
  }
});

test('without a width, lines are counted for the narrowest column', () => {
  expect(getLineCountForTranslation({ text: 'Nice to meet you' })).toBe(1);
  expect(getLineCountForTranslation({ text: 'Nice to meet you, my friend' })).toBe(2);
  expect(getLineCountForTranslation({ text: '' })).toBe(1);
});
