import { getNavbarTabWidth, navbarLayoutParams } from '@/components/bottomBar/navbarLayout';
import {
  extraNavbarWhitespace,
  getIfNavbarIsDocked,
  getIfUseNativeNavbar,
  nonNavbarHeight,
} from '@/layout/barHeights';
import { cw, screenWidth_native, standardWidth } from '@/layout/units';
import { homePageLayoutParams } from './homePageLayoutParams';

/** Height that the platform's own tab bar covers, in pixels. */
export const nativeNavbarLayoutParams = { clearance: 55 };

/** Returns the height of the map below the statistics and the module card. */
export function getModuleScrollSectionHeight(): number {
  const { cwStatsSectionHeight, cwStatsSectionMarginTop, cwStatsSectionMarginBottom } = homePageLayoutParams;
  const { cwModuleCardHeight, cwModuleCardMarginBottom } = homePageLayoutParams;
  return (
    nonNavbarHeight() -
    cw(cwStatsSectionHeight) -
    cw(cwStatsSectionMarginTop) -
    cw(cwStatsSectionMarginBottom) -
    cw(cwModuleCardHeight) -
    cw(cwModuleCardMarginBottom)
  );
}

/** Returns the width of the tabs below, or the standard width if the tabs nearly fill the screen. */
export function getModuleCardWidth(): number {
  const width = 4 * getNavbarTabWidth();
  const isNearlyFull = screenWidth_native() - width < 0.1 * screenWidth_native();
  return isNearlyFull ? standardWidth() : width;
}

/** Returns the height of the map that a floating tab bar covers. */
export function floatingNavbarClearance(): number {
  if (getIfNavbarIsDocked()) return 0;
  const { clearance } = getIfUseNativeNavbar() ? nativeNavbarLayoutParams : navbarLayoutParams;
  return extraNavbarWhitespace() + clearance;
}
