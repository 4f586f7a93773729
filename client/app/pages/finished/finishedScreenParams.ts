import type { AssetId } from '@/assets/assets';
import { palette } from '@/layout/palette';
import type { TextId } from '@/texts/table';

/** The counters, in the order in which they count up. The border's gradient ends in their colour. */
const counterKinds = {
  signs: { textId: 'Signs', icon: 'UserStats_Hand', sizeIconCW: 21, colorBorder: palette.blue.main },
  points: { textId: 'Points', icon: 'UserStats_Star', sizeIconCW: 28, colorBorder: palette.green.main },
  score: {
    textId: 'Score',
    icon: 'UserStats_LightningBolt',
    sizeIconCW: 22,
    colorBorder: palette.coral.main,
  },
  matches: {
    textId: 'Matches [pairs]',
    icon: 'UserStats_Hand',
    sizeIconCW: 21,
    colorBorder: palette.blue.main,
  },
  accuracy: {
    textId: 'Accuracy',
    icon: 'UserStats_Accuracy',
    sizeIconCW: 20,
    colorBorder: palette.coral.main,
  },
  avgTime: {
    textId: 'Avg time',
    icon: 'UserStats_Stopwatch',
    sizeIconCW: 19,
    colorBorder: palette.green.main,
  },
} as const satisfies Record<
  string,
  { textId: TextId; icon: AssetId; sizeIconCW: number; colorBorder: string }
>;

export type CounterKind = keyof typeof counterKinds;

export const finishedScreenParams = {
  page: {
    backgroundColor: '#FBFBFB',
    /** Limits of the illustration's height, as fractions of the available height. */
    heightFractionLottie: 0.35,
    minHeightFractionLottie: 0.15,
    marginBottomCongratsTextCW: 30,
    extraMarginBottomCongratsTextCWWhenNoStatsBox: 40,
    marginBottomStatsBoxCW: 51.5,
  },
  continueButton: {
    textId: 'Continue',
    textColor: palette.text,
    backgroundColor: palette.yellow.main,
    shadowColor: palette.yellow.dark,
  },
  congratsText: {
    fontSizeTitleFS: 37,
    fontSizeSubTextFS: 18,
    lineHeightSubTextFS: 24,
    marginTopTextNum: 4,
    colorSubText: palette.text,
    variants: {
      ORANGE: { gradientColors: [palette.coral.main, palette.yellow.main] },
      GREEN: { gradientColors: [palette.green.main, palette.yellow.main] },
    },
  },
  statsBox: {
    heightCardCW: 115,
    paddingVerticalCardCW: 10,
    borderRadiusCardCW: 22,
    borderWidthCardCW: 3.5,
    /** Height of the largest icon, so that all labels are aligned. */
    heightIconAreaCW: 28,
    fontSizeLabelFS: 12,
    boldLevelLabel: 2,
    colorLabel: '#5e5e5e',
    marginTopLabelCW: 5,
    fontSizeValueFS: 27,
    colorValue: palette.text,
    /** Limited, because "100%" must fit into a card. */
    maxFontScaleValue: 1.2,
    colorBorderStart: palette.yellow.main,
    gradientAngle: 135,
    gapContainerCW: 8,
    counterKinds,
  },
} as const;
