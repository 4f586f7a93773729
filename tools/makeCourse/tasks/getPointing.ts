import type { GlossToken } from '@/state/content/data/contentRecords';

/** Returns "IX" or "POSS" for pointing signs. Tasks rarely ask for these, because every sentence has some. */
export function getPointing(sign: GlossToken): string | undefined {
  if (sign === 'WE') return 'IX';
  return sign === 'OUR' ? 'POSS' : sign.match(/^(IX|POSS)-\d$/)?.[1];
}
