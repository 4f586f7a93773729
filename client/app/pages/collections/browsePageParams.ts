import { palette } from '@/layout/palette';

/** Colors of collection tiles. `base` is the edge below the tile. */
export const tileColors = {
  sunrise: { face: palette.yellow.main, base: palette.yellow.dark },
  newLeaf: { face: palette.green.main, base: palette.green.dark },
  skyBlue: { face: palette.blue.main, base: palette.blue.dark },
  ottel: { face: palette.pink.main, base: palette.pink.dark },
};

export const browsePageParams = {
  signView: { scaleUpFactor: 1.25, maxHeightFractionOfNonNavbar: 0.7 },
  topBar: { paddingTopCW: 16, sizeBackIconCW: 24 },
  tabs: { marginBottomCW: 16, fontSizeFS: 14 },
  searchField: { marginBottomCW: 12 },
  section: { paddingHorizontalCW: 24 },
  sectionHeader: { fontSizeFS: 16, fontFamily: 'Medium', color: palette.headline, marginBottomCW: 8 },
  marginTopSeparatorOfBeadsCW: 13,
  collectionIcons: {
    showCollectionIcons: true as boolean,
    /** Shows stacks of cards instead of icons. */
    showCardsWhenCollectionIconsHidden: false as boolean,
    sourceIdCardsGreen: 'Cards_Green',
    sourceIdCardsOrange: 'Cards_Orange',
  },
  foundNothing: { fontSizeFS: 14, color: '#686D73', marginTopCW: 24, textAlignCenter: true },
  collectionBead: {
    bead: { widthCW: 80, gapCW: 8, marginRightCW: 8 },
    icon: { sizeCW: 70, paddingCW: 10, borderWidthCW: 2, borderColor: '#FBFBFB', heightSvgCW: 42 },
    title: { fontSizeFS: 12, boldLevel: 2, color: palette.text, widthToBead: 0.95 },
  },
  collectionBox: {
    box: {
      widthCW: 160,
      heightCW: 110,
      paddingHorizontalCW: 12,
      paddingVerticalCW: 8,
      heightBaseExtraCW: 6,
      borderRadiusCW: 22,
    },
    icon: { svgHeightCW: 48.612 },
    titlePill: {
      paddingHorizontalCW: 10,
      paddingTopCW: 4,
      paddingBottomCW: 5,
      borderRadiusCW: 12,
      backgroundColor: 'white',
      fontSizeFS: 12,
      boldLevel: 2,
      color: palette.text,
      titleMaxLengthPaddingFactor: 1.15,
    },
  },
} as const;

export const newCollectionBoxParams = {
  box: {
    widthCW: 160,
    heightCW: 110,
    paddingHorizontalCW: 12,
    paddingTopCW: 10,
    borderRadiusCW: 22,
    borderWidthCW: 3.5,
    borderColor: palette.yellow.main,
    backgroundColor: 'white',
  },
  headerRow: { marginLeftCW: 5, marginTopCW: 2, gapCW: 3.5 },
  header: { fontSizeFS: 14, boldLevel: 3, color: '#3A515A' },
  plusIconSizeCW: 18.5,
  cardsIllustration: { heightCW: 52 },
} as const;

export const browseSectionElementsParams = {
  horizontalScroll: { marginLeftCW: 24, paddingBottomCW: 6, fadeCW: 32 },
  boxRows: { marginTopRowCW: 16, marginLeftSecondBoxCW: 16 },
  endSentinel: { heightCW: 1, checkIntervalMs: 400 },
} as const;
