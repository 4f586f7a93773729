/** Sizes and colours of the sign box and its layers. Lengths ending in CW grow with the screen. */
export const boxLayerParams = {
  box: {
    backgroundColor: 'white',
    borderRadiusCW: 12,
    largerBorderRadiusCW: 25,
    greyOutline: { borderColor: '#EDEFF2', borderWidthCW: 1 },
  },
  /** Gap between the picture of an option and the border that shows its state. */
  optionFrameCW: 5,
  selectionLayer: {
    borderWidthPlainCW: 1,
    borderWidthMarkedCW: 2,
    iconSizeCW: 21.6,
    iconInsetCW: 10,
  },
  onPressLayer: { turtleCornerHitbox: { widthFraction: 0.25, heightFraction: 0.25 } },
  playIconLayer: {
    replayOverlayColor: 'rgba(220, 220, 220, 0.75)',
    pausedOverlayColor: 'rgba(220, 220, 220, 0.15)',
    discColor: 'rgba(1, 30, 43, 0.35)',
    discWidthFraction: 0.2,
    iconToDisc: 0.66,
  },
  captionLayer: {
    textBox: {
      backgroundColor: 'white',
      borderWidthCW: 1,
      borderColor: 'rgb(232,237,242)',
      borderRadiusCW: 4,
      marginBottomRoundCW: -7,
    },
    boldLevel: 2,
  },
} as const;
