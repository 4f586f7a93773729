export const videoTestParams = {
  pagePaddingCW: 12,
  gapCW: 10,
  panel: { backgroundColor: '#F1F4F6', paddingCW: 10, borderRadiusCW: 8, gapCW: 2 },
  text: { fontSizeFS: 12, color: '#011E2B' },
  faded: { fontSizeFS: 11, color: '#5B6B74' },
  colors: { good: '#0A7D33', bad: '#B00020', unusual: '#A65200' },
  /** Size of each player in `VideoTest_UriApproaches`. */
  uriTestSizeCW: 250,
};
