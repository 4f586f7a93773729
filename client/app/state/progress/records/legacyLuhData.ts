import type { TaskResponse } from '@/state/tasks/TaskResponse';
import type { FlashCardResponse } from './completions';
import type { LanguageUnitHistory } from './LanguageUnitHistory';
import { getParam, getStartOfDayMs, setParam } from './luhParams';

const HALF_A_DAY_MS = 43_200_000;

export type LegacyResponse = TaskResponse | FlashCardResponse;

/** Converts the stored answers of older apps into counts. Returns whether there were any. */
export function refactorLuhToFixedParams(luh: LanguageUnitHistory, force = false): boolean {
  if (getParam(luh, 'lastSeen') && !force) return false;
  const responses = luh.taskResponsesAndFlashCardResponses ?? [];
  const indirectMistakes = luh.timesGivenWronglyAsAnswer ?? [];
  if (responses.length === 0 && indirectMistakes.length === 0) return false;

  const timed = responses
    .filter((response) => response.getWhen())
    .map((response) => ({ ms: response.getWhen().getTime(), isRecalled: showsRecall(response) }));
  const successes = timed.filter(({ isRecalled }) => isRecalled).map(({ ms }) => ms);
  const mistakes = timed.filter(({ isRecalled }) => !isRecalled).map(({ ms }) => ms);
  const streak = getLengthOfLastRun(timed.map(({ isRecalled }) => isRecalled));
  const endsWithSuccess = timed.at(-1)?.isRecalled;

  setParam(luh, 'countCorrect', successes.length);
  setParam(luh, 'streakCorrect', endsWithSuccess ? streak : 0);
  setParam(luh, 'lastSuccess', getLatest(successes));
  setParam(luh, 'streakCorrectDays', countDaysInARow(successes));
  setParam(luh, 'countWrong', mistakes.length);
  setParam(luh, 'streakWrong', endsWithSuccess ? 0 : streak);
  setParam(luh, 'lastMistake', getLatest(mistakes));
  setParam(luh, 'countIndMistake', indirectMistakes.length);
  setParam(luh, 'lastIndMistake', indirectMistakes.at(-1)?.getTime());
  setParam(luh, 'countSeen', responses.length);
  setParam(luh, 'lastSeen', getLatest([...successes, ...mistakes]));
  return true;
}

export function deleteLegacyLuhData(luh: LanguageUnitHistory): void {
  delete luh.taskResponsesAndFlashCardResponses;
  delete luh.timesGivenWronglyAsAnswer;
}

function showsRecall(response: LegacyResponse): boolean {
  return response.objectType === 'TaskResponse'
    ? response.getIfAnswerWasCorrect()
    : response.whetherUserClaimedToRememberWell();
}

function getLatest(times: number[]): number {
  return times.reduce((latest, ms) => Math.max(latest, ms), 0);
}

function getLengthOfLastRun(values: boolean[]): number {
  const last = values.at(-1);
  const lengthBefore = values.findLastIndex((value) => value !== last) + 1;
  return values.length - lengthBefore;
}

/** Returns the successful days in a row, up to the latest one. Tolerates days with a clock change. */
function countDaysInARow(successes: number[]): number {
  const days = [...new Set(successes.map(getStartOfDayMs))].sort((a, b) => b - a);
  const end = days.findIndex((day, index) => {
    const distance = index === 0 ? 2 * HALF_A_DAY_MS : days[index - 1]! - day;
    return distance < HALF_A_DAY_MS || distance > 3 * HALF_A_DAY_MS;
  });
  return end === -1 ? days.length : end;
}
