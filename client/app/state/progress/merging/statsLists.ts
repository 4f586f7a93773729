import type { StoredRecord } from '@/state/progress/records/storedRecord';

/**
 * Fields of the statistics with lists that grow for years, and change with a lesson or a day, not with each answer. The
 * server stores them separately.
 */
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
