import type { GlossToken } from '@/state/content/data/contentRecords';
import { getPlainSign } from '@/state/content/glossRules';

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
