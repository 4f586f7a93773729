import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { memoizeForCourse } from '@/state/content/memoizeForCourse';
import { getLUsThatAreSentences, getLUsThatAreWords, getLUsThatLookLikeFingerspelling } from './luPools';

// A sentence never stands beside a word, nor either of them beside a spelled name.

export const getSentenceLuSet = memoizeForCourse(() => new Set(getLUsThatAreSentences()));
export const getFingerspellingLuSet = memoizeForCourse(() => new Set(getLUsThatLookLikeFingerspelling()));
export const getWordLuSet = memoizeForCourse(() => new Set(getLUsThatAreWords()));

const getCategorySets = () => [getSentenceLuSet(), getFingerspellingLuSet(), getWordLuSet()];

/** The first category that the sign is in. What is in none counts as a word. */
export function getCorrectCategorySet(lu: LanguageUnit): Set<LanguageUnit> {
  return getCategorySets().find((category) => category.has(lu)) ?? getWordLuSet();
}

export function getCategorySetsToExclude(lu: LanguageUnit): Set<LanguageUnit>[] {
  const ownCategory = getCorrectCategorySet(lu);
  return getCategorySets().filter((category) => category !== ownCategory);
}
