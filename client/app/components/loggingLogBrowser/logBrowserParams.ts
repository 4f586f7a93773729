export const logBrowserParams = {
  colors: { light: '#687178', border: '#D5DADD' },
  chip: {
    selected: { backgroundColor: '#E8EFFF', color: '#1F3D7A', makeBoldest: true },
    unselected: { backgroundColor: '#F0F0F0', color: '#23292C' },
    fontSizeFS: 13,
    fontSizeCountFS: 10,
    minHeightCW: 32,
    paddingHorizontalCW: 10,
    borderRadiusCW: 10,
    gapCW: 6,
  },
  copyButton: {
    usual: { backgroundColor: '#F0F0F0', color: '#23292C' },
    copied: { backgroundColor: '#DDF8E6', color: '#166534' },
    fontSizeFS: 14,
    minSizeCW: 36,
    /** Duration of the "copied" state of the button. */
    copiedMs: 5000,
  },
  box: {
    marginCW: 4,
    paddingCW: 8,
    borderRadiusCW: 8,
    fontSizeFS: 13,
    fontSizeSmallFS: 11,
  },
  paddingCW: 12,
};
