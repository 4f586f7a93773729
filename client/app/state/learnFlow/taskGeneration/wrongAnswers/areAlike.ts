import { getContentData } from '@/state/content/data/getContentData';
import { getAlikeTest } from '@/state/content/getAlikeTest';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { memoizeByKey, memoizeForCourse } from '@/state/content/memoizeForCourse';
import { getCorrectCategorySet } from '@/state/learnFlow/taskGeneration/pools/luCategories';

const getGlossTest = memoizeForCourse(() => getAlikeTest(getContentData().alike ?? []));

/** Returns whether two glosses, such as "HELP" and "HELP-me", could be confused. */
export function areGlossesAlike(a: string, b: string): boolean {
  return getGlossTest()(a, b);
}

/** Returns whether the signs are interchangeable: they are signed alike or share a translation. */
export function areAlike(a: LanguageUnit, b: LanguageUnit): boolean {
  const answersOfB = getAnswers(b);
  if (getAnswers(a).some((answer) => answersOfB.includes(answer))) return true;
  return areGlossesAlike(getGlossOrId(a), getGlossOrId(b));
}

/** Like `areAlike`, but also excludes sensitive words (for who people are) as wrong answers for other signs. */
export function getIfNoWrongAnswer(other: LanguageUnit, lu: LanguageUnit): boolean {
  return (other.getIfSensitive() && !lu.getIfSensitive()) || areAlike(other, lu);
}

function getGlossOrId(lu: LanguageUnit): string {
  return lu.getGloss() || lu.getId();
}

/** Returns all right answers, without differences that learners ignore. */
const getAnswers = memoizeByKey((lu: LanguageUnit) =>
  lu.getAllAnswersDeemedCorrect().map((answer) => answer.toLowerCase().replace(/[.,!?]/g, '')),
);

/** Returns the signs of the same category that are never wrong answers for this one. */
export const getLusAlike = memoizeByKey((lu: LanguageUnit) =>
  [...getCorrectCategorySet(lu)].filter((other) => getIfNoWrongAnswer(other, lu)),
);
