import type { AssetId } from '@/assets/assets';
import { palette } from '@/layout/palette';
import type { TextId } from '@/texts/table';

const textColor = palette.text;
const softTextColor = '#5e5e5e';
const header = { fontSizeFS: 20, boldLevel: 4, color: textColor };

const orange = [palette.coral.main, palette.yellow.main];
const green = [palette.green.main, palette.yellow.main];
const blue = [palette.blue.main, palette.yellow.main];

/** Cards of all sections: they sink while pressed. */
const row = {
  heightCW: 56,
  depthCW: 4,
  borderRadiusCW: 16,
  paddingHorizontalCW: 16,
  gapCW: 12,
  sizeIconCW: 24,
  fontSizeFS: 15,
  textColor,
  backgroundColor: 'white',
  borderColor: '#E3E3E3',
};

interface ActionItem<Id extends string> {
  id: Id;
  sourceId: AssetId;
  textId: TextId;
}

const toItems = <Id extends string>(...items: ActionItem<Id>[]) => items;

const cardText = {
  gapCW: 4,
  paddingHorizontalCW: 4,
  paddingVerticalCW: 8,
  label: { fontSizeFS: 14, maxFontScale: 1.3, color: softTextColor, fontWeight: '500' as const },
  value: { fontSizeFS: 22, color: textColor, boldLevel: 3 },
};

export const paramsProfilePage = {
  page: { backgroundColor: '#FBFBFB', paddingTopCW: 24 },
  progressSection: {
    header,
    weekStreakBox: {
      borderWidthCW: 4,
      borderRadiusCW: 20,
      paddingHorizontalCW: 17,
      paddingVerticalCW: 22,
      /** The row's padding when the pill is above it. */
      paddingVerticalWithPillCW: 16,
      borderGradient: orange,
      streakWeekRow: {
        daysForPill: 7,
        streakCountLabel: {
          fontSizeFS: 16,
          color: textColor,
          backgroundColor: '#FFF0CF',
          paddingVerticalCW: 5,
          paddingHorizontalCW: 14,
          marginBottomCW: 16,
        },
        dayLabel: { fontSizeFS: 12, color: softTextColor, maxFontScale: 1.2 },
        gapCW: 4,
        flameBubble: { sizeCW: 34, borderWidthCW: 1, borderColorEmpty: '#E3E3E3' },
      },
    },
    statsRow: {
      gapCW: 12,
      heightCW: 102,
      borderWidthCW: 4,
      borderRadiusCW: 20,
      totalPointsWidthPercent: 37,
      cardText,
      totalPointsBox: { borderGradient: green },
      recordStreakBox: {
        borderGradient: orange,
        textWidthCW: 104,
        textMarginLeftCW: 8,
        /** From this font scale on, the card hides its picture to make room for the text. */
        fontScaleWithoutPicture: 1.5,
        picture: { sourceId: 'NilaWithFire', heightCW: 91, marginTopCW: 7, marginRightCW: -12 },
      },
    },
    totalSignsCard: {
      heightCW: 102,
      borderWidthCW: 4,
      borderRadiusCW: 20,
      borderGradient: blue,
      paddingHorizontalCW: 16,
      picture: { sourceId: 'Hands', sizeCW: 50, marginRightCW: 16 },
      cardText,
    },
  },
  dividerLine: { heightCW: 1, backgroundColor: '#E3E3E3', marginVerticalCW: 28 },
  accountSection: {
    header,
    accountInfo: {
      labelWidthCW: 113,
      rowGapCW: 8,
      marginBottomCW: 20,
      fontSizeFS: 15,
      colorLabel: softTextColor,
      colorValue: textColor,
    },
    actionRows: {
      gapCW: 12,
      row,
      items: toItems({ id: 'editAccount', sourceId: 'Shape_Vibrant', textId: 'Delete account' }),
    },
  },
  supportSection: {
    header,
    actionRows: {
      gapCW: 12,
      row,
      items: toItems({ id: 'giveFeedback', sourceId: 'Shape_Consistency', textId: 'Give feedback' }),
    },
  },
  logoutButton: {
    textColor,
    backgroundColor: palette.line,
    shadowColor: '#D2D2D2',
    marginVerticalCW: 32,
  },
  legalLinks: { minHeightCW: 44, link: { fontSizeFS: 14, color: softTextColor } },
  bottomSpacer: { heightCW: 24 },
} as const;

export const profilePageStyleParams = { marginBottomHeaderCW: 16, gapProgressSectionCW: 12 };

export const profileLoggedOutParams = {
  picture: { sourceId: 'Illustration_DogAndWoman_WaveAndSparkles', heightCW: 200 },
  languageSection: {
    gapCW: 12,
    marginBottomCW: 32,
    items: toItems(
      { id: 'Norwegian', sourceId: 'Shape_Growth', textId: 'Norwegian (bokmål)' },
      { id: 'NorwegianNN', sourceId: 'Shape_Growth', textId: 'Norwegian (nynorsk)' },
      { id: 'Ukrainian', sourceId: 'Shape_Growth', textId: 'Ukrainian' },
      { id: 'Russian', sourceId: 'Shape_Growth', textId: 'Russian' },
    ),
  },
  marginTopLogInCW: 24,
  marginTopRegisterCW: 14,
} as const;

export type SectionParams<Name extends 'progressSection' | 'accountSection' | 'supportSection'> =
  (typeof paramsProfilePage)[Name];
export type ActionRowParams = typeof row;
