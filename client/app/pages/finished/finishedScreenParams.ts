import type { AssetId } from '@/assets/assets';
import type { TextId } from '@/texts/table';

/** Counters count up in the row in which they stand. The border's gradient ends in the kind's colour. */
const counterKinds = {
  signs: { textId: 'Signs', icon: 'UserStats_Hand', sizeIconCW: 21, colorBorder: '#4bc7e6' },
  points: { textId: 'Points', icon: 'UserStats_Star', sizeIconCW: 28, colorBorder: '#43bb96' },
  score: { textId: 'Score', icon: 'UserStats_LightningBolt', sizeIconCW: 22, colorBorder: '#ff7853' },
  matches: { textId: 'Matches [pairs]', icon: 'UserStats_Hand', sizeIconCW: 21, colorBorder: '#4bc7e6' },
  accuracy: { textId: 'Accuracy', icon: 'UserStats_Accuracy', sizeIconCW: 20, colorBorder: '#ff7853' },
  avgTime: { textId: 'Avg time', icon: 'UserStats_Stopwatch', sizeIconCW: 19, colorBorder: '#43bb96' },
} as const satisfies Record<
  string,
  { textId: TextId; icon: AssetId; sizeIconCW: number; colorBorder: string }
>;

export type CounterKind = keyof typeof counterKinds;

export const finishedScreenParams = {
  page: {
    backgroundColor: '#FBFBFB',
    /** The illustration's bounds, as shares of the available height. */
    heightFractionLottie: 0.35,
    minHeightFractionLottie: 0.15,
    marginBottomCongratsTextCW: 30,
    extraMarginBottomCongratsTextCWWhenNoStatsBox: 40,
    marginBottomStatsBoxCW: 51.5,
  },
  continueButton: {
    textId: 'Continue',
    textColor: '#494949',
    backgroundColor: '#ffcc66',
    shadowColor: '#ffac11',
  },
  congratsText: {
    fontSizeTitleFS: 37,
    fontSizeSubTextFS: 18,
    lineHeightSubTextFS: 24,
    marginTopTextNum: 4,
    colorSubText: '#494949',
    variants: {
      ORANGE: { gradientColors: ['#FF7853', '#FFCC66'] },
      GREEN: { gradientColors: ['#43BB96', '#FFCC66'] },
    },
  },
  statsBox: {
    heightCardCW: 115,
    paddingVerticalCardCW: 10,
    borderRadiusCardCW: 22,
    borderWidthCardCW: 3.5,
    /** That of the largest icon, so that all labels stand in one line. */
    heightIconAreaCW: 28,
    fontSizeLabelFS: 12,
    boldLevelLabel: 2,
    colorLabel: '#5e5e5e',
    marginTopLabelCW: 5,
    fontSizeValueFS: 27,
    colorValue: '#494949',
    /** Three digits and a percent sign have to fit into a card. */
    maxFontScaleValue: 1.2,
    colorBorderStart: '#FFCC66',
    gradientAngle: 135,
    gapContainerCW: 8,
    counterKinds,
  },
} as const;
