import { palette } from './palette';

/** The navigation bar at the foot of the tab pages. */
export const navbarParams = {
  heightCW: 65,
  backgroundColor: 'white',
  /** Uses gradient icons instead of solid ones. */
  gradientIcons: false,
  gapIconTextCW: 5,
  /** Fraction of a tab's free height above its icon and label. */
  verticalDistribution: 0.5,
  icon: { widthCW: 29, heightCW: 29 },
  text: {
    fontSizeFS: 11,
    colorSelected: palette.blue.main,
    colorUnselected: palette.text,
    boldLevelSelected: 4,
    boldLevelUnselected: 2,
  },
  border: {
    colorGrey: palette.line,
    heightTopContainerCW: 3,
    heightLineGreyCW: 1,
    heightLineSelectedCW: 3.5,
  },
};

const statsSection = { sizeIconCW: 10, colorIcon: '#6B7280', gapIconTextCW: 4, marginLeftSectionCW: 8 };

export const topBarParams = {
  heightCW: 50,
  paddingHorizontalCW: 24,
  totalWidthStandardWidthFraction: 1,
  leftIconIdDefault: 'TopBar_Back',
  leftIcon: {
    hitSlopCW: 12,
    hitWidthFraction: 0.55,
    hitSlopDebugColor: 'transparent',
    exit: { sizeCW: 18.5, marginTopCW: 0, marginRightCW: 12 },
    back: { sizeCW: 18.5, marginTopCW: 1, marginRightCW: 12 },
    backCharot: { sizeCW: 18.5, marginTopCW: 0, marginRightCW: 12 },
  },
  centerIcon: { Edit: { sizeCW: 20, marginLeftCW: 8, marginTopCW: 4 } },
  heightProgressLineCW: 10,
  gradientColors: [palette.blue.main, palette.yellow.main],
  gradientLocations: [0.1285, 1],
  gradientAngle: 292,
  fontSizeStatsTextFS: 11,
  colorStatsText: '#6B7280',
  fontSizeCenterTextFS: 18,
  boldLevelCenterText: 2,
  colorCenterText: palette.headline,
  accuracy: { ...statsSection, iconId: 'Accuracy', widthSectionCW: 42 },
  counter: { ...statsSection, iconId: 'PuzzleMatch', sizeIconCW: 13.5, widthSectionCW: 30 },
  timer: { ...statsSection, iconId: 'Stopwatch', widthSectionCW: 30 },
} as const;
