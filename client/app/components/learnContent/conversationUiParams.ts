import { palette } from '@/layout/palette';
import { cw } from '@/layout/units';

/** Layout of conversations. The other person is on the left, the learner on the right. */
export const conversationUiParams = {
  convoStepsBottomWhitespaceCW: 18,
  sign: {
    heightToWidthRatio: 0.95,
    /** Maximum height of a sign as a fraction of the height under the top bar. The rest is for the question. */
    maxHeightFraction: 0.4,
    maxHeightFractionBesideQuestion: 0.6,
  },
  /** The sign box as a speech bubble. */
  videoBox: {
    borderRadiusBoxWidthFraction: 0.123,
    borderWidthCW: 1.8,
    borderColorLeft: palette.green.main,
    borderColorRight: palette.blue.main,
    replayIconOverlayColorLeft: palette.green.main,
    replayIconOverlayColorRight: '#4AC7E6',
    replayIconOverlayOpacityLeft: 0.12,
    replayIconOverlayOpacityRight: 0.12,
  },
  conversationStep: { options: { marginTopCW: 48 } },
  thingBeingSaid: {
    container: { widthFractionConstrainedByRatio: 0.9 },
    inner: {
      marginTopStandardWidthFraction: 0.03,
      marginBottomStandardWidthFraction: 0.01,
      marginSideCW: 24,
    },
  },
  translationBelowSign: {
    container: { marginTopStandardWidthFraction: 0.015 },
    glossBouble: {
      backgroundColorLeft: palette.green.light,
      backgroundColorRight: palette.blue.light,
      borderRadiusCW: 16,
      colorText: palette.headline,
      boldLevelText: 2,
      fontSizeTextFS: 14,
      lineHeightTextFS: 18,
      paddingHeightFraction: 0.15,
      paddingHorizontalStandardWidthFraction: 0.047,
    },
    normalTranslation: {
      paddingStandardWidthFraction: 0.017,
      paddingHorizontalStandardWidthFraction: 0.047,
      fontSizeTextFS: 14,
      lineHeightTextFS: 18,
      colorTextLeft: '#137E5D',
      colorTextRight: '#037A97',
    },
  },
} as const;

// Minimum heights of the two captions. `ReadingPosition` scrolls by them when captions are toggled.

export function glossTranslationHeight(): number {
  return cw() * 0.12;
}

export function normalTranslationHeight(): number {
  return cw() * 0.1;
}
