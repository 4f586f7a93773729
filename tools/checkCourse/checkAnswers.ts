import type { LanguageUnit } from '@/state/content/LanguageUnit';
import type { Complain, CourseBook } from './CourseBook';
import { getIfSignsTellApart } from './getIfSignsTellApart';
import { isRightAnswer, meanTheSame, quoteAll } from './sameMeaning';

export const noWrongTexts = 'needs two wrong meanings. Write them below it: "Wrong: … | …".';

/** Texts beside the translation of a unit: none of them may be right too. */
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

/** Signs, or pictures of them, that are asked for side by side. */
export function checkSignsApart(lus: LanguageUnit[], complain: Complain): void {
  for (const [index, lu] of lus.entries()) {
    const same = lus.slice(index + 1).find((other) => meanTheSame(lu, other));
    if (same) complain(`offers "${lu.id}" beside "${same.id}", which means the same.`);
  }
}
