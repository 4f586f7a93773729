import { getTextLengthEstimate } from '@/layout/text/textWidth';
import { fs, widthMainLearnContent } from '@/layout/units';
import { normalizeTextOptionRows } from './normalizeTextOptionRows';
import {
  estimateGlossOptionSize,
  estimateTextOptionFitSize,
  estimateTextOptionLineSize,
  getTextOptionFitWidth,
  getTextOptionFitWidthEstimate,
} from './optionSizes';

const textWidth = (text: string) => getTextLengthEstimate(text, 'Regular', fs(15));

test('an option is as large as its text, paddings and borders', () => {
  expect(estimateTextOptionFitSize({ text: 'Coffee' })).toEqual({
    width: textWidth('Coffee') + 52,
    height: 36,
  });
  expect(estimateGlossOptionSize({ text: 'COFFEE', includeHorizontalMargins: false })).toEqual({
    width: textWidth('COFFEE') + 14,
    height: 31,
  });
  expect(estimateGlossOptionSize({ text: 'COFFEE', sf: 0 })).toEqual({ width: 0, height: 0 });
  const oneLine = estimateTextOptionLineSize({ text: 'Coffee' });
  expect(oneLine).toEqual({ width: 327, height: 47 });
  const manyWords = 'Coffee and tea with milk '.repeat(4).trim();
  expect(estimateTextOptionLineSize({ text: manyWords }).height).toBeCloseTo(47 + 3 * fs(18));
});

test('buttons with a single letter are equally wide', () => {
  expect(getTextOptionFitWidth({ text: 'I' })).toBe(getTextOptionFitWidth({ text: 'W' }));
  expect(getTextOptionFitWidth({ text: '🙂' })).toBe(getTextOptionFitWidth({ text: 'W' }));
});

test("a question's row that is too wide becomes a row for each option", () => {
  const question = 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION';
  const fits = ['Yes', 'No'];
  const tooWide = ['Wave your hand gently', 'Tap the shoulder'];
  const widths = tooWide.map((text) => getTextOptionFitWidthEstimate({ text }) + 6);
  expect(widths[0]! + widths[1]!).toBeGreaterThan(widthMainLearnContent());
  expect(normalizeTextOptionRows([fits, tooWide], question)).toEqual([fits, [tooWide[0]], [tooWide[1]]]);
  expect(normalizeTextOptionRows([tooWide], 'SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS')).toEqual([tooWide]);
});
