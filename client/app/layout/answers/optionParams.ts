import { answerHues, answerLooks, chipLooks, palette } from '@/layout/palette';

/** An option as wide as its text, several to a row. */
export const textOptionParams = {
  /** Question options with a longer text than this get a full line each. */
  maxCharCount: 30,
  heightCW: 36,
  paddingHorizontalCW: 16,
  borderWidthCW: 2,
  marginHorizontalCW: 3,
  /** Extra width on each side. */
  widthExtraCW: 5,
  fontSizeFS: 15,
  marginTopTextCW: -2,
  ...answerLooks,
};

/** An option over the full width, whose text may take several lines. */
export const textAltOptionParams = {
  borderRadiusCW: 22,
  paddingHorizontalCW: 18,
  paddingVerticalCW: 10,
  borderWidthCW: 2,
  /** Size of the check or cross after the text. */
  iconSizeCW: 20,
  iconMarginLeftCW: 8,
  fontSizeFS: 15,
  lineHeightFS: 18,
  ...answerLooks,
  correct: { ...answerLooks.correct, borderColor: answerHues.correct.main, backgroundColor: 'white' },
  wrong: { ...answerLooks.default, borderColor: answerHues.wrong.main },
};

/** A chip with the gloss of one sign. */
export const glossOptionParams = {
  borderRadiusCW: 12,
  paddingHorizontalCW: 5,
  paddingVerticalCW: 6,
  borderWidthCW: 2,
  marginHorizontalCW: 3,
  fontSizeFS: 15,
  ...chipLooks,
};

/** A key of the spelling keyboard. */
export const spellKeyParams = {
  fontSizeFS: 16,
  heightCW: 28,
  widthCW: 26,
  borderWidthCW: 2,
  borderRadiusCW: 8,
  marginHorizontalCW: 3,
  /** Gap between the slots of a word without given letters. */
  answerSlotGapCW_alone: 6,
  /** Gap between the slots of a word with given letters. */
  answerSlotGapCW_company: 4,
  answerTextGapCW: 4,
  default: { borderColor: palette.line, textColor: '#393939', backgroundColor: '#FFFFFF' },
  selected: { borderColor: '#f0f0f0', textColor: '#f0f0f0', backgroundColor: '#f0f0f0' },
};
