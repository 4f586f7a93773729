import { mergeCopies } from '@/state/progress/merging/mergeCopies';
import type { Stats } from '@/state/progress/records/Stats';
import type { StoredRecord } from '@/state/progress/records/storedRecord';
import { getItem } from '@/state/storage/keyValueStore';
import { storeOnDevice } from '@/state/storage/storeOnDevice';

/**
 * The statistics hold lists that grow for years, and change with a lesson, a practice or a day, not with an answer. So
 * an answer only writes the rest of them, under this key, beside the whole record.
 */
export const LATEST_STATS_KEY = 'unsaved_latestStats';

/** Sizes of the lists in the stored record. */
let storedSizes = '';

function getSizesOfLists(stats: Stats): string {
  const { lessonCompletionHistoriesById, lessonEnterHistoriesById, appInstances } = stats;
  const count = (lists: unknown[][]) => lists.reduce((sum, list) => sum + list.length, 0);
  return [
    count(Object.values(lessonCompletionHistoriesById).map(({ completions }) => completions)),
    count(Object.values(lessonEnterHistoriesById).map(({ dateArr }) => dateArr)),
    stats.repSessionCompletions.length,
    stats.daysUserVisitedApp.length,
    stats.notifications.length,
    // Each change of a device's record has a time of its own
    ...appInstances.map(({ lastClientUpdate }) => Number(lastClientUpdate)),
  ].join();
}

export function getIfListsAreStored(stats: Stats): boolean {
  return storedSizes === getSizesOfLists(stats);
}

export function noteThatListsAreStored(stats: Stats): void {
  storedSizes = getSizesOfLists(stats);
}

/** When somebody else may have written the record, or it is gone. */
export function forgetStoredLists(): void {
  storedSizes = '';
}

export function storeLatestStats(stats: Stats): boolean {
  const latest = {
    ...stats,
    lessonCompletionHistoriesById: undefined,
    lessonEnterHistoriesById: undefined,
    repSessionCompletions: undefined,
    daysUserVisitedApp: undefined,
    notifications: undefined,
    appInstances: undefined,
    // Earlier versions would take it for the whole record
    objectType: 'LatestStats',
  };
  return storeOnDevice(LATEST_STATS_KEY, JSON.stringify(latest));
}

/** The statistics with what was written beside them. */
export function addLatestStats(record: StoredRecord): StoredRecord {
  const text = getItem(LATEST_STATS_KEY);
  if (!text) return record;
  try {
    const latest = { ...JSON.parse(text), objectType: 'Stats' };
    return mergeCopies(latest, record, { localIsNewer: true });
  } catch (error) {
    report('addLatestStats', error);
    return record;
  }
}
