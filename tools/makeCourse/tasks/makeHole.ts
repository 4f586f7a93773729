import type { GlossToken } from '@/state/content/data/contentRecords';
import { getPlainSign } from '@/state/content/glossRules';

/** The gloss with one of its words in brackets, followed by wrong ones. A "?" stays behind the brackets. */
export function makeHole(tokens: GlossToken[], index: number, wrong: GlossToken[]): string {
  const right = getPlainSign(tokens[index]!);
  const hole = `[${[right, ...wrong].join('|')}]${tokens[index]!.slice(right.length)}`;
  return tokens.with(index, hole).join(' ');
}
