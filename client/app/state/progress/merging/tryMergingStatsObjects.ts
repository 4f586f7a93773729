import type { LessonCompletionHistory } from '@/state/progress/records/LessonCompletionHistory';
import type { Stats } from '@/state/progress/records/Stats';
import { mergeLocalAndServerObj } from './mergeLocalAndServerObj';
import { getRepKey } from './mergeRules';

/** Merges the server's statistics into the local object, which stays in use. */
export function tryMergingStatsObjects(local: Stats | null, server: Stats | null): Stats | null {
  if (!local || !server) return local ?? server;
  try {
    return mergeLocalAndServerObj(local, server);
  } catch (error) {
    report('tryMergingStatsObjects', error);
    return local;
  }
}

/** Returns why all histories must be fetched, such as a lesson finished on another device, or null. */
export function serverHasProgressLocalLacks(local: Stats | null, server: Stats | null): string | null {
  if (!server) return null;
  if (!local) return 'no local stats';
  try {
    return getReasonInLessons(local, server) ?? getReasonInPractice(local, server);
  } catch (error) {
    report('serverHasProgressLocalLacks', error);
    return 'comparison errored — refetching to be safe';
  }
}

function getReasonInLessons(local: Stats, server: Stats): string | null {
  const getCount = (history: LessonCompletionHistory | undefined) =>
    history?.getLessonCompletions().length ?? 0;
  for (const [lessonId, history] of Object.entries(server.lessonCompletionHistoriesById)) {
    const ofServer = getCount(history);
    const ofLocal = getCount(local.lessonCompletionHistoriesById[lessonId]);
    if (ofServer > ofLocal) return `lesson ${lessonId}: server ${ofServer} completions > local ${ofLocal}`;
  }
  return null;
}

function getReasonInPractice(local: Stats, server: Stats): string | null {
  const known = new Set(local.repSessionCompletions.map((session) => String(getRepKey(session))));
  const missing = server.repSessionCompletions
    .filter(({ whenStarted, whenCompleted }) => whenStarted || whenCompleted)
    .map((session) => String(getRepKey(session)))
    .find((key) => !known.has(key));
  return missing ? `rep-session ${missing} present on server, missing locally` : null;
}
