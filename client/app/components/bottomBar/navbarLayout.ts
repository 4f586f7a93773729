import { screenWidth_native, widthIfConstrainedByRatio } from '@/layout/units';
import { screen } from '@/platform/device/screen';

/** Layout of the floating bar, in pixels. */
export const navbarLayoutParams = {
  paddingVerticalTabRow: 5,
  paddingVerticalTab: 3,
  edgePaddingHorizontal: 10,
  tabWidth: 73,
  /** Free space under the end of the course map. */
  clearance: 70,
};

/** Screens with a bottom inset have round corners. */
const SIDE_MARGIN_ROUND_CORNERS = 30;

/** Returns the width of a tab. On wide screens, tabs don't spread over the whole width. */
export function getNavbarTabWidth(): number {
  const sideMargin = screen.insets.bottom > 0 ? SIDE_MARGIN_ROUND_CORNERS : 0;
  const usableWidth = screenWidth_native() - 2 * sideMargin;
  return (0.65 * widthIfConstrainedByRatio(0.55) + 0.35 * usableWidth) / 4;
}
