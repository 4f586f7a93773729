import { getFontScale } from '@/layout/fontScale';

const SMALLEST_FACTOR = 0.2;

/** Returns the gap between the cards, which is smaller for large fonts. */
export function getDynamicGap(gapCW: number): number {
  return Math.max(gapCW * SMALLEST_FACTOR, gapCW / Math.max(1, getFontScale()));
}
