import type { SignBook } from '../makeCourse/source/SignBook';
import type { Problem } from './CourseBook';

/** English texts that were changed so that learners lose what they know: it is kept under the text. */
export function findLostTexts(earlier: SignBook, now: SignBook): Problem[] {
  const texts = new Map(earlier.getAll().map(({ id, gloss }) => [id, gloss]));
  for (const [formerId, id] of earlier.formerIds) texts.set(formerId, texts.get(id)!);
  return [...texts].flatMap(([id, gloss]) => {
    const renamed = now.get(id) || now.formerIds.has(id) ? undefined : now.getByGloss(gloss);
    if (!renamed) return [];
    const text = `was "${id}" before. Write below it: "- Formerly: ${id}". Else learners lose what they know of it.`;
    return { table: 'LUs', key: renamed.id, entry: `"${renamed.id}"`, text };
  });
}
