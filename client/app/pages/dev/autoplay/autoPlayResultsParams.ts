const colors = { good: '#1B7F3B', bad: '#B3261E', quiet: '#5E5E5E', line: '#E0E0E0', active: '#DDF1F8' };
const touchTarget = { minHeightNum: 44, putContentCenter: true, paddingHorizontalCW: 10 };

export const autoPlayResultsParams = {
  colors,
  page: { backgroundColor: '#F7F7F7', column: { makeScreenWidth: true, paddingCW: 16, gapCW: 12 } },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gapCW: 8,
  },
  box: {
    backgroundColor: 'white',
    borderWidthNum: 1,
    borderColor: colors.line,
    borderRadiusCW: 10,
    paddingCW: 12,
    gapCW: 6,
  },
  card: { paddingVerticalCW: 6, gapCW: 2 },
  title: { fontSizeFS: 20, boldLevel: 4 },
  text: { fontSizeFS: 14, extraStyleParams: { flexShrink: 1 } },
  boldText: { fontSizeFS: 14, boldLevel: 4, extraStyleParams: { flexShrink: 1 } },
  quietText: { fontSizeFS: 13, color: colors.quiet },
  smallText: { fontSizeFS: 11, color: colors.quiet },
  link: { ...touchTarget, fontSizeFS: 14, color: '#0B6A88' },
  status: { fontSizeFS: 12, minWidthNum: 52 },
  stackLines: 4,
  getTab: (isActive: boolean) => ({
    ...touchTarget,
    fontSizeFS: 13,
    borderRadiusCW: 8,
    backgroundColor: isActive ? colors.active : undefined,
  }),
} as const;
