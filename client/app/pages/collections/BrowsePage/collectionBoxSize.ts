import { getFontScale } from '@/layout/fontScale';
import { browsePageParams } from '../browsePageParams';

const { box, titlePill } = browsePageParams.collectionBox;

/** Larger fonts would break long words. */
export const MAX_FONT_SCALE_OF_TITLE = 1.3;

const LINE_HEIGHT = 1.3;
const ROWS = 2;
const ROWS_IN_LARGE_LETTERS = 3;

export function getMaxRowsOfTitle(): number {
  return getFontScale() > 1 ? ROWS_IN_LARGE_LETTERS : ROWS;
}

/** Returns a height that grows with the font scale, so that the title doesn't cover the icon. */
export function getCollectionBoxHeightCW(): number {
  const scale = Math.max(1, Math.min(getFontScale(), MAX_FONT_SCALE_OF_TITLE));
  const rowsMore = getMaxRowsOfTitle() * scale - ROWS;
  return box.heightCW + rowsMore * titlePill.fontSizeFS * LINE_HEIGHT;
}
