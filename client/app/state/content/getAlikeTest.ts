import type { GlossToken } from './data/contentRecords';
import { getPlainSign, normalizeGlossToken } from './glossRules';

export type AreAlike = (glossOfA: string, glossOfB: string) => boolean;

/**
 * Tells whether a learner could rightly take one for the other: "She is Deaf" for "Is she Deaf?", "I'm Deaf" for
 * "Yes, I'm Deaf", "I'm good" for "I'm fine". Such signs and sentences are never offered beside each other.
 * `synonyms` are groups of signs that mean nearly the same.
 */
export function getAlikeTest(synonyms: GlossToken[][]): AreAlike {
  const meanings = new Map(synonyms.flatMap((group) => group.map((sign) => [sign, group[0]!] as const)));
  const meaningsByGloss = new Map<string, Set<GlossToken>>();
  const getMeanings = (gloss: string): Set<GlossToken> => {
    let found = meaningsByGloss.get(gloss);
    if (!found) {
      const tokens = gloss.split(' ').map(normalizeGlossToken);
      // DOLLAR-three looks like THIRD, and DOLLAR doesn't
      const getMeaning = (sign: GlossToken) => meanings.get(sign) ?? meanings.get(getPlainSign(sign));
      found = new Set(tokens.map((sign) => getMeaning(sign) ?? getPlainSign(sign)));
      meaningsByGloss.set(gloss, found);
    }
    return found;
  };
  return (glossOfA, glossOfB) => {
    const [meaningsOfA, meaningsOfB] = [getMeanings(glossOfA), getMeanings(glossOfB)];
    const [fewer, more] =
      meaningsOfA.size < meaningsOfB.size ? [meaningsOfA, meaningsOfB] : [meaningsOfB, meaningsOfA];
    for (const meaning of fewer) if (!more.has(meaning)) return false;
    return true;
  };
}
