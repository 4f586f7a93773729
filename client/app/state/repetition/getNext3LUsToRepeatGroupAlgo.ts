import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { gState } from '@/state/core/gState';
import type { LanguageUnitHistory } from '@/state/progress/records/LanguageUnitHistory';
import { getRepetitionGroupsObj } from './repetitionGroups';

/** Returns the most urgent signs, except those just answered. Undefined if there are too few. */
export function getNext3LUsToRepeatGroupAlgo(): LanguageUnit[] | undefined {
  try {
    const luhs = pick3();
    if (luhs.length < 3) throw new Error('Less than 3 LUs in rArr at next3LanguageUnitsToRepeat');
    considerSwitchingAround(luhs);
    return luhs.map((luh) => luh.getLU()!);
  } catch (error) {
    report('getNext3LUsToRepeatGroupAlgo', error);
    return undefined;
  }
}

function pick3(): LanguageUnitHistory[] {
  const answeredIds = gState.LUsRepeatedDuringSession.slice(-5).map((lu) => lu.getId());
  const lastOneToTwoByLuId = new Set(answeredIds.slice(-2));
  const thirdToFifthLastByLuId = new Set(answeredIds.slice(0, -2));
  const skippedTentatively: LanguageUnitHistory[] = [];
  const picked: LanguageUnitHistory[] = [];
  const groups = Object.values(getRepetitionGroupsObj()).flatMap((secondary) => Object.values(secondary));
  for (const luh of groups.flatMap((group) => group.sortedArr)) {
    const luId = luh.getLanguageUnitId();
    if (lastOneToTwoByLuId.has(luId)) continue;
    if (thirdToFifthLastByLuId.has(luId)) skippedTentatively.push(luh);
    else picked.push(luh);
    if (picked.length === 3) return picked;
  }
  return [...picked, ...skippedTentatively].slice(0, 3);
}

/** Swaps some signs at random, because otherwise their order would always be the same. */
function considerSwitchingAround(luhs: LanguageUnitHistory[]): void {
  const random = Math.random();
  if (random >= 0.4) return;
  const other = random < 0.25 ? 1 : 2;
  [luhs[0], luhs[other]] = [luhs[other]!, luhs[0]!];
}
