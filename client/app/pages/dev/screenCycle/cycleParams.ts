/** Sizes and colours of the toolbar and the overlays. */
export const cycleParams = {
  fontSizeFS: 12,
  buttonPaddingCW: 8,
  gapCW: 3,
  borderRadiusCW: 8,
  color: '#1d3746',
  backgroundColor: 'rgba(255, 255, 255, 0.92)',
};
