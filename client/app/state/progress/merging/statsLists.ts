import type { StoredRecord } from '@/state/progress/records/storedRecord';

/**
 * The statistics hold lists that grow for years, and change with a lesson, a practice or a day, not with an answer. So the
 * server keeps them apart.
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
