import { gState } from '@/state/core/gState';
import type { LanguageUnitHistory } from '@/state/progress/records/LanguageUnitHistory';

/** Returns the ids of signs that the learner has answered since launch, in lessons and in practice. */
export function getIdsOfRepeatedLUs(): Set<string> {
  return new Set(gState.LUsRepeatedDuringSession.map((lu) => lu.getId()));
}

export function getIfRepeatedInSession(luh: LanguageUnitHistory): boolean {
  return gState.LUsRepeatedDuringSession.some((lu) => lu.getId() === luh.getLanguageUnitId());
}

/** Returns the number of answers since launch. */
export function getNumberOfLUsRepeatedInSession(): number {
  return gState.LUsRepeatedDuringSession.length;
}
