import type { LogPageEntry } from '@/state/core/logToLogPage';

/** The option that turns the filter of a level off. */
export const ALL = 'All';

/** The selected category of each level. Levels without a filter are undefined. */
export type LevelFilters = (string | undefined)[];

export const getLevelFilter = (levelFilters: LevelFilters, level: number) => levelFilters[level] || ALL;

/** Entries can lack categories. */
const getLevelOf = (entry: LogPageEntry, level: number): string | undefined => entry.categoryLevels?.[level];

/** Returns the entries that match the filters of all levels up to the given one. */
export function getLogsFilteredUpToLevel(
  logs: LogPageEntry[],
  levelFilters: LevelFilters,
  maxLevel: number,
): LogPageEntry[] {
  const chosen = levelFilters.slice(0, maxLevel + 1);
  return logs.filter((entry) =>
    chosen.every((value, level) => !value || value === ALL || getLevelOf(entry, level) === value),
  );
}

/** Returns the categories to choose from at a level, given the filters above it. */
export function getOptionsForLevel(
  logs: LogPageEntry[],
  levelFilters: LevelFilters,
  level: number,
): string[] {
  const entries = getLogsFilteredUpToLevel(logs, levelFilters, level - 1);
  const values = new Set(entries.map((entry) => getLevelOf(entry, level)).filter((value) => !!value));
  const options = [...values] as string[];
  return options.length > 1 ? [ALL, ...options] : options;
}

export function getCountForOption(
  logs: LogPageEntry[],
  levelFilters: LevelFilters,
  level: number,
  option: string,
): number {
  const entries = getLogsFilteredUpToLevel(logs, levelFilters, level - 1);
  return option === ALL
    ? entries.length
    : entries.filter((entry) => getLevelOf(entry, level) === option).length;
}
