import type { GlossToken } from '@/state/content/contentRecords';
import { getPlainSign, type Sign } from './SignBook';

export type AreAlike = (a: Sign, b: Sign) => boolean;

/**
 * Tells whether a learner could rightly take one for the other: "She is Deaf" for "Is she Deaf?", "I'm Deaf" for
 * "Yes, I'm Deaf", "I'm good" for "I'm fine". Such signs and sentences are never offered beside each other.
 * `synonyms` are groups of signs that mean nearly the same.
 */
export function getAlikeTest(synonyms: GlossToken[][]): AreAlike {
  const meanings = new Map(synonyms.flatMap((group) => group.map((gloss) => [gloss, group[0]!] as const)));
  const getMeanings = (sign: Sign): Set<string> => {
    const signs = sign.gloss.split(' ').map(getPlainSign);
    return new Set(signs.map((gloss) => meanings.get(gloss) ?? gloss));
  };
  return (a, b) => {
    const [meaningsOfA, meaningsOfB] = [getMeanings(a), getMeanings(b)];
    const shared = [...meaningsOfA].filter((meaning) => meaningsOfB.has(meaning)).length;
    return shared === Math.min(meaningsOfA.size, meaningsOfB.size);
  };
}
