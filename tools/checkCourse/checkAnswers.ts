import type { LanguageUnit } from '@/state/content/LanguageUnit';
import type { Complain, CourseBook } from './CourseBook';
import { getIfSignsTellApart } from './getIfSignsTellApart';
import { isRightAnswer, meanTheSame, quoteAll } from './sameMeaning';

export const noWrongTexts = 'needs two wrong meanings. Write them below it: "Wrong: … | …".';

/** Complains about wrong answers that are right too. */
export function checkWrongTexts(
  texts: string[],
  lu: LanguageUnit,
  { getIfSignedAlike }: CourseBook,
  complain: Complain,
): void {
  const alsoRight = texts.filter((text) => isRightAnswer(text, lu));
  if (alsoRight.length > 0) complain(`offers ${quoteAll(alsoRight)} as wrong, which is right.`);
  const gloss = lu.getCustomGloss() ?? '';
  const isSaidToo = (text: string) =>
    getIfSignedAlike(lu.getTranslation(), text) || !getIfSignsTellApart(lu.getTranslation(), text, gloss);
  const same = gloss.includes(' ') && !alsoRight.length ? texts.filter(isSaidToo) : [];
  if (same.length > 0) complain(`offers ${quoteAll(same)} as wrong, but the signs say that as well.`);
}

/** Complains about signs with the same meaning that a task offers together. */
export function checkSignsApart(lus: LanguageUnit[], complain: Complain): void {
  for (const [index, lu] of lus.entries()) {
    const same = lus.slice(index + 1).find((other) => meanTheSame(lu, other));
    if (same) complain(`offers "${lu.id}" beside "${same.id}", which means the same.`);
  }
}
