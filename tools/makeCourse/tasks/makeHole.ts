import type { GlossToken } from '@/state/content/data/contentRecords';
import { getPlainSign, normalizeGlossToken } from '@/state/content/glossRules';

/** Where a sign stands in a gloss, or -1: "WEEK-two" as it is written, or WEEK alone. */
export function findForHole(tokens: GlossToken[], sign: GlossToken | undefined): number {
  return tokens.findIndex((token) => [getPlainSign(token), normalizeGlossToken(token)].includes(sign ?? ''));
}

/**
 * The gloss with one of its words in brackets, followed by wrong ones. What belongs to the word, but not to the right
 * answer, stays behind the brackets, as a "?".
 */
export function makeHole(
  tokens: GlossToken[],
  index: number,
  wrong: GlossToken[],
  right = getPlainSign(tokens[index]!),
): string {
  const hole = `[${[right, ...wrong].join('|')}]${tokens[index]!.slice(right.length)}`;
  return tokens.with(index, hole).join(' ');
}
