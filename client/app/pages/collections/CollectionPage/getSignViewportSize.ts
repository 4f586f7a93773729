import { nonTopBarHeight } from '@/layout/barHeights';
import { cw, screenWidth_native } from '@/layout/units';
import { bottomBarHeight } from './bottomBarHeight';
import { collectionBottomBarParams, collectionPageParams } from './collectionPageParams';

const { signSection, nextSignSection, dragUpThingie } = collectionPageParams;

/** Returns the size of the visible part of the open sign: what the rest of the page leaves free, within limits. */
export function getSignViewportSize(): { width: number; height: number } {
  const { marginSidesCW, maxHeightToWidth, maxWidthToHeight, heightFallbackCW, safetyMarginCW } = signSection;
  const { sizeCW, marginVerticalCW } = nextSignSection.arrow;
  const restCW =
    dragUpThingie.heightCW +
    sizeCW +
    2 * marginVerticalCW +
    collectionBottomBarParams.heightSeparatorCW +
    safetyMarginCW;
  const freeHeight = Math.max(0, nonTopBarHeight() - bottomBarHeight() - cw(restCW));
  const freeWidth = Math.max(0, screenWidth_native() - 2 * cw(marginSidesCW));
  const height = Math.min(freeHeight, maxHeightToWidth * freeWidth);
  return { width: Math.min(freeWidth, maxWidthToHeight * height), height: height || cw(heightFallbackCW) };
}
