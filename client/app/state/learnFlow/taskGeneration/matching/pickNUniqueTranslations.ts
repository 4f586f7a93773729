import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { shuffle } from '@/state/learnFlow/random/shuffle';
import { areAlike } from '@/state/learnFlow/taskGeneration/wrongAnswers/areAlike';

/** n signs at random, or fewer, that nobody could match in two ways: neither with each other nor with those given. */
export function pickNUniqueTranslations(
  lus: LanguageUnit[],
  n: number,
  taken: LanguageUnit[] = [],
): LanguageUnit[] {
  const picks: LanguageUnit[] = [];
  for (const lu of shuffle(lus, { copy: true })) {
    if (picks.length === n) break;
    if (lu.getTranslation() && ![...taken, ...picks].some((other) => areAlike(lu, other))) picks.push(lu);
  }
  return picks;
}
