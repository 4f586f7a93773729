import { getFontScale } from '@/layout/fontScale';

const SMALLEST_FACTOR = 0.2;

/** Large texts need the room between the cards. */
export function getDynamicGap(gapCW: number): number {
  return Math.max(gapCW * SMALLEST_FACTOR, gapCW / Math.max(1, getFontScale()));
}
