import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getLUsAsArr } from '@/state/content/languageUnits';
import { getRandomPickFromArr } from '@/state/learnFlow/random/getRandomPickFromArr';

/** The same sign each time, as long as the course has the same signs. */
export function pickAnyLuForDev(seed: string): LanguageUnit {
  return getRandomPickFromArr(getLUsAsArr(), seed);
}
