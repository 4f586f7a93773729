import { getFontScale } from '@/layout/fontScale';

const SCALE_FROM_WHICH_TO_SHRINK = 1.1;
const SHRINKING_PER_SCALE = 0.6;
/** Maximum font scale that is compensated. */
const LARGEST_SCALE = 2;

/** Reduces the font size of a title for large system fonts, so that it still fits on its line. */
export function getAdjustedTitleFontSize(size: number): number {
  const scale = getFontScale();
  const countedScale = Math.min(scale, LARGEST_SCALE);
  const excess = Math.max(0, countedScale - SCALE_FROM_WHICH_TO_SHRINK);
  return (size * (1 - excess * SHRINKING_PER_SCALE) * countedScale) / scale;
}
