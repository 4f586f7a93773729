import { palette } from '@/layout/palette';

export const inputFieldParams = {
  container: {
    /** Relative to the height of a button. */
    marginTopToButtonHeight: 0.4,
  },
  header: {
    boldLevel: 2,
    fontSizeFS: 12,
    lineHeightFS: 16,
    color: '#686D73',
    marginBottomCW: 8,
  },
  field: {
    heightToButtonHeight: 1.12,
    borderRadiusToButtonHeight: 0.43,
    borderWidthCW: 1,
    backgroundColor: 'white',
    paddingHorizontalCW: 16,
    borderColors: {
      default: '#D5D7DA',
      selected: '#FFAE73',
      correct: '#ABD78B',
      wrong: '#FF8068',
      activeSearch: 'rgb(139, 195, 215)',
    },
    text: { boldLevel: 2, fontSizeFS: 14, color: palette.headline, placeholderColor: '#A4A4A4' },
    stateIconSizeCW: 16,
    searchIconSizeCW: 18,
    iconMarginLeftCW: 8,
  },
  error: {
    boldLevel: 2,
    fontSizeFS: 12,
    lineHeightFS: 16,
    marginTopCW: 8,
    color: '#686D73',
  },
};
