import type { GlossToken, LuId } from '@/state/content/data/contentRecords';
import { getContentData } from '@/state/content/data/getContentData';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getLU } from '@/state/content/languageUnits';
import { memoizeForCourse } from '@/state/content/memoizeForCourse';

/** The sentences whose gloss can have a hole, and the signs that can be missing from it. */
export interface GlossLuReferences {
  /** The sentences that contain each sign. */
  referencesToSignByLuId: Map<LuId, LanguageUnit[]>;
  sentencesWithReferences: Set<LanguageUnit>;
  wordsReferenced: Set<LanguageUnit>;
  /** The sentences and the signs. */
  candidatesForGlossHoleTask: Set<LanguageUnit>;
}

/** Returns groups of glosses that are wrong answers for one another. */
export function getGlossAltsArrArr(): GlossToken[][] {
  return getContentData().glossAlts || [];
}

/** Returns the glosses that have wrong answers. */
export const getGlossAltsArrArrInclusionSet = memoizeForCourse(
  () => new Set(getGlossAltsArrArr().flatMap((group) => (group.length >= 2 ? group : []))),
);

export const getGlossLuReferencesCacheObj = memoizeForCourse(findReferences);

export function getGlossHoleTaskLuCandidatesAsSet(): Set<LanguageUnit> {
  return getGlossLuReferencesCacheObj().candidatesForGlossHoleTask;
}

/** Returns false for glosses with notes in parentheses or pointing gestures, which a learner couldn't fill in. */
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
