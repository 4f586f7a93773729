import { palette } from '@/layout/palette';

export const buttonParams = {
  button: {
    heightToWidth: 0.143,
  },
  shadow: {
    /** Height of the edge under a button. */
    offsetShadowCW: 3,
    /** Base of the edge's color if the button has no color. */
    backgroundColorShadowFallback: '#F8C860',
  },
  text: {
    boldLevel: 2.5,
    fontSizeFS: 15.5,
    marginTopFS: -1,
  },
  iconRight: {
    marginLeftCW: 10,
    /** Height relative to the label's font size. */
    scaleDefault: 0.6,
  },
  loadingIcon: {
    widthCW: 55,
    heightToWidth: 0.3640167364,
  },
  /** Sizes relative to the label's font size. */
  emoji: {
    sizeMultiplier: 1.18,
    marginLeftMultiplier: 0.6,
    marginTopHandsMultiplier: -0.15,
    marginTopTextMultiplier: -0.272,
    marginLeftTextMultiplier: 0.22,
  },
  modes: {
    Inactive: {
      textColor: 'rgb(175, 175, 175)',
      backgroundColor: 'rgb(229, 229, 229)',
      depthColor: '#aeaeae',
    },
    TextOnly: { textColor: '#474A4E', backgroundColor: 'transparent', depthColor: 'transparent' },
    Yellow: { textColor: '#4d4d4d', backgroundColor: '#ffdf87', depthColor: '#FFBB16' },
    ModuleCardYellow: {
      textColor: '#4d4d4d',
      backgroundColor: palette.yellow.main,
      depthColor: palette.yellow.dark,
    },
    Blue: { textColor: palette.headline, backgroundColor: '#BDF2F6', depthColor: '#20CBF6' },
    White: { textColor: palette.headline, backgroundColor: 'white', depthColor: '#c2c2c2' },
    Orange: { textColor: palette.headline, backgroundColor: '#F8C860', depthColor: '#FFAC12' },
    Default: { textColor: palette.headline, backgroundColor: '#F8C860', depthColor: '#FFAC12' },
  },
};
