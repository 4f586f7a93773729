import type { GlossToken } from '@/state/content/data/contentRecords';
import { getPlainSign, normalizeGlossToken } from '@/state/content/glossRules';

/** Returns the index of a sign in a gloss, or -1. Finds "WEEK-two" by its full form and by WEEK. */
export function findForHole(tokens: GlossToken[], sign: GlossToken | undefined): number {
  return tokens.findIndex((token) => [getPlainSign(token), normalizeGlossToken(token)].includes(sign ?? ''));
}

/** Returns the gloss with a word and wrong ones in brackets. Its "?" stays after the brackets. */
export function makeHole(
  tokens: GlossToken[],
  index: number,
  wrong: GlossToken[],
  right = getPlainSign(tokens[index]!),
): string {
  const hole = `[${[right, ...wrong].join('|')}]${tokens[index]!.slice(right.length)}`;
  return tokens.with(index, hole).join(' ');
}
