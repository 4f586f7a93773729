import { palette } from '@/layout/palette';

/** The tile of a lesson, and the bubble over the next one. */
export const lessonTileLayoutParams = {
  heightToWidthRatio: 0.68,
  /** How far the picture moves down while pressed. */
  offsetPressedSvgUnits: 8,
  continueBubbleWidthToTileWidthRatio: 1.1,
  continueBubbleMaxWidthToTileWidthRatio: 3,
  continueBubbleVisualCenterXFraction: 0.53,
  /** Distance between the bubble and the middle of its tile. */
  bottomGapCW: 26,
  /** Range of the floating movement. */
  wiggleHeightCW: 6,
  /** Space for the bubble over the first tile of a module. */
  extraSpaceWhenTopTileCW: 40,
  continueFloatDurationUpMs: 1400,
  continueFloatDurationDownMs: 1650,
  continueBubbleTipHeightFraction: 0.18,
  continueBubbleTextYOffsetCW: 6,
  continueBubbleTextSafeWidthFraction: 0.78,
  continueBubbleMinSideWhitespaceToFontSizeRatio: 0.75,
  continueTextFontSizeFS: 14,
  continueTextBoldLevel: 4,
  continueTextColor: palette.green.main,
};
