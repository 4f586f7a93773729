import type { LanguageUnitHistory } from './LanguageUnitHistory';
import { getParam } from './luhParams';

const MS_PER_HOUR = 3_600_000;
const MS_PER_DAY = 24 * MS_PER_HOUR;

/** From 1, forgotten or never learned, to 4, known by heart. Signs count as remembered from 3 on. */
export type RecallScore = 1 | 2 | 2.5 | 3 | 4;

/** Estimates how well the learner knows the sign now, from 0.1 to 5.5. */
export function calculateRecallScore(luh: LanguageUnitHistory): number {
  const now = Date.now();
  const lastSeen = getParam(luh, 'lastSeen');
  if (!lastSeen) return 0.1;
  const lastSuccess = getParam(luh, 'lastSuccess');
  const practice =
    Math.min(2, 0.4 * getParam(luh, 'streakCorrect')) +
    Math.min(1.5, 0.3 * getParam(luh, 'streakCorrectDays')) +
    Math.min(1, 0.5 * Math.log10(getParam(luh, 'countCorrect') + 1));
  const freshness = lastSuccess ? Math.max(0, 1 - (now - lastSuccess) / MS_PER_DAY / 30) : 0;
  const lastMistake = Math.max(getParam(luh, 'lastMistake') ?? 0, getParam(luh, 'lastIndMistake') ?? 0);
  const afterMistake = lastMistake ? getFactorAfterMistake((now - lastMistake) / MS_PER_DAY) : 1;
  const afterPause = getFactorAfterPause((now - lastSeen) / MS_PER_DAY);
  return Math.max(0.1, (practice + freshness) * afterMistake * afterPause);
}

function getFactorAfterMistake(days: number): number {
  if (days < 1) return 0.5;
  if (days < 3) return 0.7;
  return days < 7 ? 0.85 : 1;
}

function getFactorAfterPause(days: number): number {
  if (days > 90) return 0.5;
  if (days > 30) return 0.7;
  return days > 14 ? 0.85 : 1;
}

export function toRecallBucket(score: number): RecallScore {
  if (score < 0.5) return 1;
  if (score < 1.5) return 2;
  if (score < 2.5) return 2.5;
  return score < 3.5 ? 3 : 4;
}

/** Returns a score that ranks signs by their practice in the last hours. */
export function getRecentRepetitionScore(luh: LanguageUnitHistory, now: Date = new Date()): number {
  const lastSeen = getParam(luh, 'lastSeen');
  if (!lastSeen) return 0;
  const weight = getWeightOfHours((now.getTime() - lastSeen) / MS_PER_HOUR);
  return weight * getParam(luh, 'countCorrect') + 5 * getParam(luh, 'streakCorrect');
}

function getWeightOfHours(hours: number): number {
  if (hours < 1) return 21;
  if (hours < 5) return 16;
  if (hours < 14) return 11;
  return hours < 48 ? 8 : 1;
}
