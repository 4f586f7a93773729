import type { GlossToken, LuId } from '@/state/content/data/contentRecords';
import { getContentData } from '@/state/content/data/getContentData';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getLU } from '@/state/content/languageUnits';
import { memoizeForCourse } from '@/state/content/memoizeForCourse';

/** Which sentences can have a hole in their gloss, and which signs can be missing from it. */
export interface GlossLuReferences {
  /** For each sign, the sentences with it. */
  referencesToSignByLuId: Map<LuId, LanguageUnit[]>;
  sentencesWithReferences: Set<LanguageUnit>;
  wordsReferenced: Set<LanguageUnit>;
  /** Both sentences and signs. */
  candidatesForGlossHoleTask: Set<LanguageUnit>;
}

/** Groups of glosses that are wrong answers for one another. */
export function getGlossAltsArrArr(): GlossToken[][] {
  return getContentData().glossAlts || [];
}

/** The glosses for which there are wrong answers. */
export const getGlossAltsArrArrInclusionSet = memoizeForCourse(
  () => new Set(getGlossAltsArrArr().flatMap((group) => (group.length >= 2 ? group : []))),
);

export const getGlossLuReferencesCacheObj = memoizeForCourse(findReferences);

export function getGlossHoleTaskLuCandidatesAsSet(): Set<LanguageUnit> {
  return getGlossLuReferencesCacheObj().candidatesForGlossHoleTask;
}

/** Notes in parentheses and pointing gestures are no words that a learner could fill in. */
export function canGlossHaveHole(gloss: string | null | undefined): boolean {
  return Boolean(gloss) && !gloss!.includes('(') && !gloss!.includes('point');
}

function findReferences(lus: LanguageUnit[]): GlossLuReferences {
  const glossesWithAlternatives = getGlossAltsArrArrInclusionSet();
  const referencesToSignByLuId = new Map<LuId, LanguageUnit[]>();
  const sentencesWithReferences = new Set<LanguageUnit>();
  const wordsReferenced = new Set<LanguageUnit>();
  for (const sentence of lus) {
    const glossLUs = sentence.getGlossLUs();
    if (!glossLUs || !canGlossHaveHole(sentence.getGloss())) continue;
    for (const [gloss, wordOrId] of Object.entries(glossLUs)) {
      const word = wordOrId && getLU(wordOrId);
      if (!word || !glossesWithAlternatives.has(gloss)) continue;
      const luId = typeof wordOrId === 'string' ? wordOrId : word.getId();
      const sentences = referencesToSignByLuId.get(luId) ?? [];
      if (!sentences.includes(sentence)) sentences.push(sentence);
      referencesToSignByLuId.set(luId, sentences);
      sentencesWithReferences.add(sentence);
      wordsReferenced.add(word);
    }
  }
  return {
    referencesToSignByLuId,
    sentencesWithReferences,
    wordsReferenced,
    candidatesForGlossHoleTask: new Set([...sentencesWithReferences, ...wordsReferenced]),
  };
}
