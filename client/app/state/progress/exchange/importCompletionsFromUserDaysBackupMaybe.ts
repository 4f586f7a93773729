import { request } from '@/platform/outside/http';
import { isRecord } from '@/state/basics/isRecord';
import { gState } from '@/state/core/gState';
import { getServerRoot } from '@/state/core/serverRoot';
import { LessonCompletion } from '@/state/progress/records/completions';
import { LessonCompletionHistory } from '@/state/progress/records/LessonCompletionHistory';
import { RepSessionCompletion } from '@/state/progress/records/RepSessionCompletion';
import type { Stats } from '@/state/progress/records/Stats';
import type { StoredRecord } from '@/state/progress/records/storedRecord';
import { rememberLogIn } from '@/state/progress/rememberLogIn';
import { saveStatsObjInABit } from '@/state/progress/saveStatsObj';
import { getDayKeyFromDate } from '@/state/time/utcDays';
import { labelOfFailedRequest } from './labelOfFailedRequest';
import { notifyProgressFromElsewhere } from './notifyProgressFromElsewhere';
import { countCompletions } from './userDaysBackup';

interface Candidate {
  when: string;
  score0to1?: number;
}
interface LessonCandidate extends Candidate {
  lessonId: string;
}

let wasAttempted = false;

/** Restores finished lessons and practice sessions that only the server's daily backup has. Runs once per launch. */
export async function importCompletionsFromUserDaysBackupMaybe(): Promise<void> {
  const { authToken, statsObject } = gState;
  if (wasAttempted || !authToken || !statsObject) return;
  wasAttempted = true;
  const logInHolds = rememberLogIn();
  try {
    const backup = await fetchUserDaysBackupForCompletionsImport(authToken, countCompletions(statsObject));
    if (!backup || !logInHolds()) return;
    const candidates = getCompletionCandidatesFromUserDaysBackup(backup);
    const added =
      addLessonCompletionCandidatesToStats(statsObject, candidates.lessonCompletionCandidates) +
      addRepSessionCompletionCandidatesToStats(statsObject, candidates.repSessionCompletionCandidates);
    if (added === 0) return;
    saveStatsObjInABit();
    notifyProgressFromElsewhere();
  } catch (error) {
    report('importCompletionsFromUserDaysBackupMaybe', error);
  }
}

/** Fetches the backup. The server omits its days if this device has as many completions. */
export async function fetchUserDaysBackupForCompletionsImport(
  token: string,
  completionCount = 0,
): Promise<StoredRecord | null> {
  if (!token) return null;
  const url = `${getServerRoot()}/api/userDaysBackup/getUserDaysBackup`;
  try {
    const reply = await request(url, {
      method: 'POST',
      headers: { 'x-auth': token },
      body: { completionCount },
    });
    return isRecord(reply) && isRecord(reply.userDaysBackup) ? reply.userDaysBackup : null;
  } catch (error) {
    report(labelOfFailedRequest('fetchUserDaysBackupForCompletionsImport', url, error), error);
    return null;
  }
}

export function getCompletionCandidatesFromUserDaysBackup(backup: StoredRecord): {
  lessonCompletionCandidates: LessonCandidate[];
  repSessionCompletionCandidates: Candidate[];
} {
  const days: StoredRecord[] = Array.isArray(backup.days) ? backup.days.filter(isRecord) : [];
  const getAll = (field: string): StoredRecord[] => days.flatMap((day) => day[field] ?? []).filter(isRecord);
  return {
    lessonCompletionCandidates: getAll('lessonCompletions')
      .filter(({ lessonId, when }) => lessonId && when)
      .map(({ lessonId, when, score0to1 }) => ({ lessonId, when, score0to1 })),
    repSessionCompletionCandidates: getAll('repSessionCompletions')
      .filter(({ when }) => when)
      .map(({ when, score0to1 }) => ({ when, score0to1 })),
  };
}

/** Adds completions for lessons and days that have none. Returns how many it added. */
export function addLessonCompletionCandidatesToStats(stats: Stats, candidates: LessonCandidate[]): number {
  if (!stats) return 0;
  const histories = stats.lessonCompletionHistoriesById;
  const getDay = (lessonId: string, when: Date | string) => `${getDayKeyFromDate(when)} ${lessonId}`;
  const knownDays = new Set(
    Object.entries(histories).flatMap(([lessonId, { completions }]) =>
      completions.map(({ when }) => getDay(lessonId, when)),
    ),
  );
  return addOnePerDay(
    candidates,
    knownDays,
    ({ lessonId, when }) => getDay(lessonId, when),
    (candidate) => {
      const { lessonId, ...completion } = candidate;
      if (!Object.hasOwn(histories, lessonId)) histories[lessonId] = new LessonCompletionHistory();
      histories[lessonId]!.completions.push(new LessonCompletion(completion));
    },
  );
}

/** Adds practice sessions for days that have none. Returns how many it added. */
export function addRepSessionCompletionCandidatesToStats(stats: Stats, candidates: Candidate[]): number {
  if (!stats) return 0;
  const getDay = ({ when }: Candidate) => getDayKeyFromDate(when) ?? '';
  const knownDays = new Set(
    stats.repSessionCompletions.map(({ whenCompleted }) => getDayKeyFromDate(whenCompleted) ?? ''),
  );
  return addOnePerDay(candidates, knownDays, getDay, ({ when, score0to1 }) => {
    stats.repSessionCompletions.push(
      new RepSessionCompletion({ whenStarted: when, whenCompleted: when, score0to1 }),
    );
  });
}

/** Adds at most one candidate per day, and skips unreadable ones. */
function addOnePerDay<Item extends Candidate>(
  candidates: Item[],
  knownDays: Set<string>,
  getDay: (candidate: Item) => string,
  add: (candidate: Item) => void,
): number {
  let count = 0;
  for (const candidate of candidates) {
    if (!getDayKeyFromDate(candidate.when) || knownDays.has(getDay(candidate))) continue;
    try {
      add(candidate);
      knownDays.add(getDay(candidate));
      count++;
    } catch (error) {
      report('importCompletionsFromUserDaysBackupMaybe', error);
    }
  }
  return count;
}
