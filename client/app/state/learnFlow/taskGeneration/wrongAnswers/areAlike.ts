import { getContentData } from '@/state/content/data/getContentData';
import { getAlikeTest } from '@/state/content/getAlikeTest';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { memoizeByKey, memoizeForCourse } from '@/state/content/memoizeForCourse';
import { getCorrectCategorySet } from '@/state/learnFlow/taskGeneration/pools/luCategories';

const getGlossTest = memoizeForCourse(() => getAlikeTest(getContentData().alike ?? []));

/** Whether two texts of signs, "HELP" and "HELP-me", could be taken for each other. */
export function areGlossesAlike(a: string, b: string): boolean {
  return getGlossTest()(a, b);
}

/** Whether one sign could rightly be taken for the other: by what is signed, or because they share a translation. */
export function areAlike(a: LanguageUnit, b: LanguageUnit): boolean {
  const answersOfB = getAnswers(b);
  if (getAnswers(a).some((answer) => answersOfB.includes(answer))) return true;
  return areGlossesAlike(getGlossOrId(a), getGlossOrId(b));
}

/** The same, and nobody's word for who they are stands beside a donut. */
export function getIfNoWrongAnswer(other: LanguageUnit, lu: LanguageUnit): boolean {
  return (other.getIfSensitive() && !lu.getIfSensitive()) || areAlike(other, lu);
}

function getGlossOrId(lu: LanguageUnit): string {
  return lu.getGloss() || lu.getId();
}

/** All right answers, without what a learner would not see as a difference. */
const getAnswers = memoizeByKey((lu: LanguageUnit) =>
  lu.getAllAnswersDeemedCorrect().map((answer) => answer.toLowerCase().replace(/[.,!?]/g, '')),
);

/** The signs of the same category that are never wrong answers for this one. */
export const getLusAlike = memoizeByKey((lu: LanguageUnit) =>
  [...getCorrectCategorySet(lu)].filter((other) => getIfNoWrongAnswer(other, lu)),
);
