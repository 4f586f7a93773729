import type { GlossToken } from '@/state/content/data/contentRecords';
import { findSignInGloss } from '@/state/content/glossRules';

/**
 * Takes the known signs out of a gloss until none is left in it. A sign that is made twice is taken twice. When nothing
 * is left, the signs explain the whole sentence.
 */
export function takeSignsOutOfGloss(
  gloss: string,
  signs: GlossToken[],
): { taken: GlossToken[]; rest: string } {
  const taken: GlossToken[] = [];
  let rest = gloss;
  // "YOU?" goes before "YOU", which would leave its question mark
  for (const sign of signs.filter(Boolean).sort((a, b) => b.length - a.length)) {
    for (let at = findSignInGloss(rest, sign); at >= 0; at = findSignInGloss(rest, sign)) {
      rest = rest.slice(0, at) + rest.slice(at + sign.length);
      taken.push(sign);
    }
  }
  return { taken, rest: rest.trim() };
}
