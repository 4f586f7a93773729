import type { StoredRecord } from '@/state/progress/records/storedRecord';

/** Lists that grow for years but change rarely. The server stores them apart from the other statistics. */
const LISTS = new Set([
  'lessonCompletionHistoriesById',
  'lessonEnterHistoriesById',
  'repSessionCompletions',
  'daysUserVisitedApp',
  'notifications',
  'appInstances',
]);

export function getIfWithoutLists(stats: object): boolean {
  return Object.keys(stats).every((field) => !LISTS.has(field));
}

export function withoutLists(stats: object): StoredRecord {
  return Object.fromEntries(Object.entries(stats).filter(([field]) => !LISTS.has(field)));
}

export function onlyLists(stats: object): StoredRecord {
  return Object.fromEntries(Object.entries(stats).filter(([field]) => LISTS.has(field)));
}
