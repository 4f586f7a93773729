import { mergeCopies } from '@/state/progress/merging/mergeCopies';
import { getDigestOfLists, withoutLists } from '@/state/progress/merging/statsLists';
import type { Stats } from '@/state/progress/records/Stats';
import type { StoredRecord } from '@/state/progress/records/storedRecord';
import { getItem } from '@/state/storage/keyValueStore';
import { storeOnDevice } from '@/state/storage/storeOnDevice';
import { noteThatSecondCopyLacks } from './secondCopy';

/** An answer writes the statistics without their lists under this key, beside the whole record. */
export const LATEST_STATS_KEY = 'unsaved_latestStats';

/** The lists in the stored record. */
let storedDigest: number | null = null;
let latest: { stats?: Stats; sizes?: string; digest: number } = { digest: 0 };

/** After years that takes a moment, so it is done only when the lists have changed. */
export function getDigestOfLiveLists(stats: Stats): number {
  const sizes = getSizesOfLists(stats);
  if (latest.stats !== stats || latest.sizes !== sizes) {
    latest = { stats, sizes, digest: getDigestOfLists(stats) };
  }
  return latest.digest;
}

function getSizesOfLists(stats: Stats): string {
  const { lessonCompletionHistoriesById, lessonEnterHistoriesById, appInstances } = stats;
  const count = (lists: unknown[][]) => lists.reduce((sum, list) => sum + list.length, 0);
  return [
    count(Object.values(lessonCompletionHistoriesById).map(({ completions }) => completions)),
    count(Object.values(lessonEnterHistoriesById).map(({ dateArr }) => dateArr)),
    stats.repSessionCompletions.length,
    stats.daysUserVisitedApp.length,
    // Each change of a device's record has a time of its own
    ...appInstances.map(({ lastClientUpdate }) => Number(lastClientUpdate)),
  ].join();
}

export function getIfListsAreStored(stats: Stats): boolean {
  return storedDigest === getDigestOfLiveLists(stats);
}

export function noteThatListsAreStored(stats: Stats): void {
  storedDigest = getDigestOfLiveLists(stats);
}

/** When somebody else may have written the record, or it is gone. */
export function forgetStoredLists(): void {
  storedDigest = null;
}

export function storeLatestStats(stats: Stats): boolean {
  noteThatSecondCopyLacks(stats.getId());
  // Earlier versions would take it for the whole record
  const record = { ...withoutLists(stats), objectType: 'LatestStats' };
  return storeOnDevice(LATEST_STATS_KEY, JSON.stringify(record));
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
