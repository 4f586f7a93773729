import { getNavbarTabWidth, navbarLayoutParams } from '@/components/bottomBar/navbarLayout';
import {
  extraNavbarWhitespace,
  getIfNavbarIsDocked,
  getIfUseNativeNavbar,
  nonNavbarHeight,
} from '@/layout/barHeights';
import { cw, screenWidth_native, standardWidth } from '@/layout/units';
import { homePageLayoutParams } from './homePageLayoutParams';

/** The tab bar of the platform, in pixels. */
export const nativeNavbarLayoutParams = { clearance: 55 };

/** What is left of the page under the statistics and the module card. */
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

/** As wide as the tabs below, unless that nearly fills the screen. */
export function getModuleCardWidth(): number {
  const width = 4 * getNavbarTabWidth();
  const isNearlyFull = screenWidth_native() - width < 0.1 * screenWidth_native();
  return isNearlyFull ? standardWidth() : width;
}

/** What a bar that floats over the page covers of the map. */
export function floatingNavbarClearance(): number {
  if (getIfNavbarIsDocked()) return 0;
  const { clearance } = getIfUseNativeNavbar() ? nativeNavbarLayoutParams : navbarLayoutParams;
  return extraNavbarWhitespace() + clearance;
}
