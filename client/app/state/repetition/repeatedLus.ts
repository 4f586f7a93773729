import { gState } from '@/state/core/gState';
import type { LanguageUnitHistory } from '@/state/progress/records/LanguageUnitHistory';

/** The signs that the learner has answered since the app was started, in lessons and in practice. */
export function getIdsOfRepeatedLUs(): Set<string> {
  return new Set(gState.LUsRepeatedDuringSession.map((lu) => lu.getId()));
}

export function getIfRepeatedInSession(luh: LanguageUnitHistory): boolean {
  return gState.LUsRepeatedDuringSession.some((lu) => lu.getId() === luh.getLanguageUnitId());
}

/** Counts each answer. */
export function getNumberOfLUsRepeatedInSession(): number {
  return gState.LUsRepeatedDuringSession.length;
}
