import { getFontScale } from '@/layout/fontScale';

const SCALE_FROM_WHICH_TO_SHRINK = 1.1;
const SHRINKING_PER_SCALE = 0.6;
/** From here on the title stays as large as it is. */
const LARGEST_SCALE = 2;

/** A title is large already: it must still fit into its line when the system enlarges all texts. */
export function getAdjustedTitleFontSize(size: number): number {
  const scale = getFontScale();
  const countedScale = Math.min(scale, LARGEST_SCALE);
  const excess = Math.max(0, countedScale - SCALE_FROM_WHICH_TO_SHRINK);
  return (size * (1 - excess * SHRINKING_PER_SCALE) * countedScale) / scale;
}
