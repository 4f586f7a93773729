import { getDrawnSize } from '@/layout/fontScale';
import { taskLayoutParams } from '@/layout/learnScreen/taskLayoutParams';
import { chipLooks } from '@/layout/palette';
import { splitBetweenLines } from '@/layout/text/splitBetweenLines';
import { cw, fs, standardWidth } from '@/layout/units';

/** The boxes of both columns of the match task: signs on the left, translations on the right. */
export const multiMatchOptionParams = {
  borderRadiusCW: 12,
  paddingVerticalCW: 10,
  borderWidthCW: 2,
  columnGapCW: 12,
  /** Font size of the translations and size of the play icon. */
  fontSizeFS: 15,
  lineHeightMultiplier: 1.2,
  enteringAnimationDurationMs: 600,
  default: chipLooks.default,
  selected: chipLooks.selected,
  correct: chipLooks.correct,
  incorrect: chipLooks.wrong,
  finished: { borderColor: '#f0f0f0', textColor: '#f0f0f0', backgroundColor: '#f0f0f0' },
};

export interface MultiMatchLayout {
  /** Width of both columns and the gap between them. */
  optionsSectionWidth: number;
  gapBetweenColumns: number;
  leftOptionWidth: number;
  rightOptionWidth: number;
  numberOfLinesRight: number;
  rowHeightNum: number;
}

const FONT_FAMILY = 'Regular';
const params = taskLayoutParams.MULTI_MATCH_SIGNS_WITH_TRANSLATIONS;
const BISECTION_STEPS = 22;
/** Fraction of the width to plan with: lines can be 5 % wider than requested, and estimates 3 % too small. */
const PLANNED_WIDTH_FRACTION = 0.92;

/** Returns the width that an option box of this width leaves for its text. */
export function getAvailableTextWidth(width: number): number {
  const border = cw(multiMatchOptionParams.borderWidthCW);
  return Math.max(0, width - 2 * border - 2 * cw(params.minHorizontalTextPaddingCW));
}

function getDefaultAvailableTextWidth(): number {
  const bothColumns = Math.max(0, standardWidth() - cw(multiMatchOptionParams.columnGapCW));
  return getAvailableTextWidth(bothColumns * params.minWidthFractionRightOptions);
}

/** Returns the number of lines of a translation. The default width is that of the narrowest option. */
export function getLineCountForTranslation({
  text,
  maxWidth = getDefaultAvailableTextWidth(),
  fontSize = multiMatchOptionParams.fontSizeFS,
}: {
  text?: string;
  maxWidth?: number;
  fontSize?: number;
}): number {
  if (!text || maxWidth <= 0) return 1;
  return splitBetweenLines({ str: text, maxWidth, fontFamily: FONT_FAMILY, fontSize }).length;
}

/** Sets the size of each option on the board. It fits all signs of the game, so that a refill changes no size. */
export function layOutMatchBoard(task: App.Task_MultiMatch): MultiMatchLayout {
  const layout = getMultiMatchOptionsLayout({
    textOptions: task.languageUnits.map((lu) => lu.getTranslation()),
  });
  const { optionsSectionWidth, rowHeightNum, leftOptionWidth, rightOptionWidth, numberOfLinesRight } = layout;
  const row = { optionsSectionWidth, rowHeightNum };
  for (const option of task.getVideoOptions()) {
    option.setLayoutSizing({ ...row, optionWidth: leftOptionWidth, numberOfLines: 1 });
  }
  for (const option of task.getTextOptions()) {
    option.setLayoutSizing({ ...row, optionWidth: rightOptionWidth, numberOfLines: numberOfLinesRight });
  }
  return layout;
}

/**
 * Splits the width between the two columns. The translations get the least width at which the longest one has the
 * fewest lines, and the rows are as high as these lines.
 */
export function getMultiMatchOptionsLayout({
  optionsSectionWidth = standardWidth(),
  textOptions = [],
}: {
  optionsSectionWidth?: number;
  textOptions?: string[];
}): MultiMatchLayout {
  const gapBetweenColumns = cw(multiMatchOptionParams.columnGapCW);
  const usableWidth = Math.max(0, optionsSectionWidth - gapBetweenColumns);
  const minRight = usableWidth * params.minWidthFractionRightOptions;
  const maxRight = usableWidth * params.maxWidthFractionRightOptions;
  const fontSize = fs(multiMatchOptionParams.fontSizeFS);
  const countLines = (text: string, optionWidth: number) =>
    getLineCountForTranslation({
      text,
      maxWidth: getAvailableTextWidth(optionWidth) * PLANNED_WIDTH_FRACTION,
      fontSize,
    });
  const numberOfLinesRight = Math.max(1, ...textOptions.map((text) => countLines(text, maxRight)));
  const longTexts = textOptions.filter((text) => countLines(text, minRight) > numberOfLinesRight);
  const rightOptionWidth = findNarrowest(minRight, maxRight, (width) =>
    longTexts.every((text) => countLines(text, width) <= numberOfLinesRight),
  );
  return {
    optionsSectionWidth,
    gapBetweenColumns,
    leftOptionWidth: usableWidth - rightOptionWidth,
    rightOptionWidth,
    numberOfLinesRight,
    rowHeightNum: getRowHeight(numberOfLinesRight),
  };
}

function findNarrowest(min: number, max: number, isWideEnough: (width: number) => boolean): number {
  if (isWideEnough(min)) return min;
  let tooNarrow = min;
  let wideEnough = max;
  for (let step = 0; step < BISECTION_STEPS; step++) {
    const middle = (tooNarrow + wideEnough) / 2;
    if (isWideEnough(middle)) wideEnough = middle;
    else tooNarrow = middle;
  }
  return wideEnough;
}

function getRowHeight(lineCount: number): number {
  const { fontSizeFS, lineHeightMultiplier, paddingVerticalCW } = multiMatchOptionParams;
  const lineHeight = getDrawnSize(fontSizeFS * lineHeightMultiplier);
  return Math.max(cw(params.rowHeightCW), lineCount * lineHeight + 2 * cw(paddingVerticalCW));
}
