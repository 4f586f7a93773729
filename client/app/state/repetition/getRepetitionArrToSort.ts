import { getAvailableLessons } from '@/state/content/getAvailableLessons';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import type { Lesson } from '@/state/content/Lesson';
import { gState } from '@/state/core/gState';
import { getLUHs } from '@/state/progress/getLUH';

const ENOUGH_SIGNS = 11;

/** What practice chooses from: the practised collection, or the signs that the learner has met. */
export function getRepetitionArrToSort(): LanguageUnit[] {
  const collection = gState.activeRepSession?.getCollection();
  if (collection) return collection.getLuArr();
  const pool = new Set(getLUHs().flatMap((luh) => luh.getLU() ?? []));
  if (pool.size < ENOUGH_SIGNS) topUp(pool);
  return [...pool];
}

/** Who has met only a few signs gets the next ones of the course too. */
function topUp(pool: Set<LanguageUnit>): void {
  for (const lesson of getNormalLessons()) {
    for (const lu of lesson.getLearnLUs()) {
      pool.add(lu);
      if (pool.size === ENOUGH_SIGNS) return;
    }
  }
}

export function getNormalLessons(): Lesson[] {
  return getAvailableLessons().filter((lesson) => lesson.isNormalLesson());
}
