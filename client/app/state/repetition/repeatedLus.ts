import { gState } from '@/state/core/gState';
import type { LanguageUnitHistory } from '@/state/progress/records/LanguageUnitHistory';

/** The signs that the learner has answered since the app was started, in lessons and in practice. */
export function getIdsOfRepeatedLUs(): Set<string> {
  return new Set(gState.LUsRepeatedDuringSession.map((lu) => lu.getId()));
}

/** The app may stay open for days: what was answered longer ago no longer counts. */
const RECENT_ANSWERS = 25;

/** How often the learner was asked for each sign lately. */
export function countRecentAnswers(): Map<string, number> {
  const counts = new Map<string, number>();
  for (const lu of gState.LUsRepeatedDuringSession.slice(-RECENT_ANSWERS)) {
    counts.set(lu.getId(), (counts.get(lu.getId()) ?? 0) + 1);
  }
  return counts;
}

export function getIfRepeatedInSession(luh: LanguageUnitHistory): boolean {
  return gState.LUsRepeatedDuringSession.some((lu) => lu.getId() === luh.getLanguageUnitId());
}

/** Counts each answer. */
export function getNumberOfLUsRepeatedInSession(): number {
  return gState.LUsRepeatedDuringSession.length;
}
