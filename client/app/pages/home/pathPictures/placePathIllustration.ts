import { cw } from '@/layout/units';
import { getLessonTileWidth } from '@/pages/home/lessonPath';
import type { PathIllustrationEntry } from './modulePathIllustrationsBase';

type Entry = Pick<PathIllustrationEntry, 'cwWidth' | 'cwFromEdge' | 'flip'>;

/** Places a picture across from its tile. `xOffset` is the distance between their centers. */
export function placePathIllustration(entry: Entry, tileOffset: number): { xOffset: number; flip: boolean } {
  const tileX = tileOffset / 2;
  const side = tileX > 0 ? -1 : 1;
  const outerEdge = Math.abs(tileX) + getLessonTileWidth() / 2 - cw(entry.cwFromEdge || 0);
  const x = side * (outerEdge - cw(entry.cwWidth) / 2);
  return { xOffset: x - tileX, flip: entry.flip ?? x > 0 };
}
