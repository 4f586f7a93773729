import type { GlossToken } from '@/state/content/data/contentRecords';

/** Who or whose: every sentence could ask for it, and soon nobody would look at anything else. */
export const getIfPointing = (sign: GlossToken): boolean => /^(IX-\d|WE|POSS-\d|OUR)$/.test(sign);
