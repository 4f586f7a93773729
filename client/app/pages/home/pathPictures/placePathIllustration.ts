import { cw } from '@/layout/units';
import { getLessonTileWidth } from '@/pages/home/lessonPath';
import type { PathIllustrationEntry } from './modulePathIllustrationsBase';

type Entry = Pick<PathIllustrationEntry, 'cwWidth' | 'cwFromEdge' | 'flip'>;

/**
 * Puts the picture across from its tile: its outer edge mirrors that of the tile. `tileOffset` is the tile's margin, which
 * moves it by half of that; `xOffset` counts from the middle of the tile.
 */
export function placePathIllustration(entry: Entry, tileOffset: number): { xOffset: number; flip: boolean } {
  const tileX = tileOffset / 2;
  const side = tileX > 0 ? -1 : 1;
  const outerEdge = Math.abs(tileX) + getLessonTileWidth() / 2 - cw(entry.cwFromEdge || 0);
  const x = side * (outerEdge - cw(entry.cwWidth) / 2);
  return { xOffset: x - tileX, flip: entry.flip ?? x > 0 };
}
