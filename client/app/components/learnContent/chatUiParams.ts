import { palette } from '@/layout/palette';

/** Layout of chats. */
export const chatUiParams = {
  chatStepsBottomWhitespaceCW: 18,
  flowOptions: {
    optionButton: {
      backgroundColor: '#EDEEF2',
      borderRadiusCW: 22,
      paddingCW: 12,
      paddingLeftCW: 16,
      paddingRightCW: 16,
      marginTopStandardWidthFraction: 0.035,
      colorText: palette.headline,
      fontSizeFS: 14,
      lineHeightFS: 20,
    },
    optionIcon: { sizeFS: 14, marginRightFS: 5, marginBottomFS: 1 },
  },
  chatStepVideoOption: {
    container: { marginLeftNonFirstOptionCW: 10 },
    box: { widthFractionStandardWidth: 0.5, heightFractionWidth: 0.9 },
  },
} as const;
