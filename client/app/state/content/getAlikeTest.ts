import type { GlossToken } from './data/contentRecords';
import { normalizeGlossToken } from './glossRules';

export type AreAlike = (glossOfA: string, glossOfB: string) => boolean;

/** Returns a test for signs or sentences that are signed alike or mean the same: "I'm good" and "I'm fine". */
export function getAlikeTest(synonyms: GlossToken[][]): AreAlike {
  const firstOfGroup = new Map(synonyms.flatMap((group) => group.map((sign) => [sign, group[0]!] as const)));
  const meanings = new Map<string, string>();
  const getMeaning = (gloss: string): string => {
    let meaning = meanings.get(gloss);
    if (meaning === undefined) {
      const signs = gloss.split(' ').map(normalizeGlossToken);
      meaning = signs.map((sign) => firstOfGroup.get(sign) ?? sign).join(' ');
      meanings.set(gloss, meaning);
    }
    return meaning;
  };
  return (glossOfA, glossOfB) => getMeaning(glossOfA) === getMeaning(glossOfB);
}
