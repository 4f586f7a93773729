import { countWrappedRows } from '@/layout/answers/countWrappedRows';
import { estimateGlossOptionSize, getGlossOptionHeightCW } from '@/layout/answers/optionSizes';
import { getDrawnSize } from '@/layout/fontScale';
import { splitBetweenLines } from '@/layout/text/splitBetweenLines';
import { getTextLengthEstimate } from '@/layout/text/textWidth';
import { cw, fs, standardWidth, widthMainLearnContent } from '@/layout/units';
import { getBoldLevelCombo } from '@/texts/textSections';
import { taskLayoutParams } from './taskLayoutParams';

/** Returns the height of the area for the picked signs of a sentence, with some spare rows. */
export function estimateSignSequenceAnswerAreaHeight({
  textArr,
  containerWidth,
  gapBetweenItems,
  chipMarginBottom,
  minHeightExtraCW,
  extraWrapRowsEstimate,
}: {
  textArr: string[];
  containerWidth: number;
  gapBetweenItems: number;
  chipMarginBottom: number;
  minHeightExtraCW: number;
  extraWrapRowsEstimate: number;
}): number {
  const widths = textArr
    .filter(Boolean)
    .map((text) => estimateGlossOptionSize({ text, includeHorizontalMargins: false }).width);
  const rows = Math.max(1, countWrappedRows(widths, containerWidth, gapBetweenItems));
  const chipHeight = cw(getGlossOptionHeightCW());
  return Math.max(
    chipHeight + cw(minHeightExtraCW),
    (rows + extraWrapRowsEstimate) * (chipHeight + chipMarginBottom),
  );
}

const { answerSection } = taskLayoutParams.SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS;

function getSentenceLineHeight(): number {
  return getDrawnSize(answerSection.text.lineHeightFS);
}

/** Returns the height of the sentence that the learner builds from word buttons. */
export function getHeightEstimateUserAnswerTextSentence({ text }: { text: string }): number {
  const { widthMultiplier, extraHeightFS } = taskLayoutParams.textHeightEstimation;
  const { container } = answerSection;
  const maxWidth = (standardWidth() - 2 * cw(container.paddingHorizontalCW)) * widthMultiplier;
  const { fontFamily } = getBoldLevelCombo(answerSection.text.boldLevel)!;
  const fontSize = fs(answerSection.text.fontSizeFS);
  const lineCount = text ? splitBetweenLines({ str: text, maxWidth, fontFamily, fontSize }).length : 1;
  return Math.max(cw(container.minHeightCW), lineCount * getSentenceLineHeight() + fs(extraHeightFS));
}

export function estimateUserAnswerTextSentenceHeight({
  text,
  extraLinesEstimate,
}: {
  text: string;
  extraLinesEstimate: number;
}): number {
  return getHeightEstimateUserAnswerTextSentence({ text }) + extraLinesEstimate * getSentenceLineHeight();
}

/** Returns the height of the paragraphs of an info screen. */
export function getTextSectionsHeightEstimate({
  strArr,
  distanceBetweenSections,
  lineHeight,
  maxWidth = widthMainLearnContent(),
  fontSize,
  fontFamily,
}: {
  strArr: string[];
  distanceBetweenSections: number;
  lineHeight: number;
  maxWidth?: number;
  fontSize: number;
  fontFamily: string;
}): number {
  const lineCounts = strArr.map((paragraph) => countLines(paragraph, maxWidth, fontSize, fontFamily));
  const lineCount = lineCounts.reduce((sum, count) => sum + count, 0);
  return lineCount * lineHeight + distanceBetweenSections * Math.max(0, strArr.length - 1);
}

/** Counts the lines of a paragraph. A word that reaches the maximum width stays on its line and ends it. */
function countLines(paragraph: string, maxWidth: number, fontSize: number, fontFamily: string): number {
  if (!paragraph) throw new Error('beac732f77');
  const spaceWidth = getTextLengthEstimate(' ', fontFamily, fontSize);
  let lines = 0;
  let lineWidth = 0;
  for (const word of paragraph.split(' ')) {
    lineWidth += getTextLengthEstimate(word, fontFamily, fontSize) + (lineWidth ? spaceWidth : 0);
    if (lineWidth < maxWidth) continue;
    lines++;
    lineWidth = 0;
  }
  return lineWidth > 0 ? lines + 1 : lines;
}
