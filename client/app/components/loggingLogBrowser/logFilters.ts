import type { LogPageEntry } from '@/state/core/logToLogPage';

/** Stands for no filter at a level. */
export const ALL = 'All';

/** The chosen value of each category level. A gap is no filter. */
export type LevelFilters = (string | undefined)[];

export const getLevelFilter = (levelFilters: LevelFilters, level: number) => levelFilters[level] || ALL;

/** Can be read for entries that came without categories too. */
const getLevelOf = (entry: LogPageEntry, level: number): string | undefined => entry.categoryLevels?.[level];

/** The entries that have the chosen values of all levels down to the given one. */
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

/** What can be chosen at a level, below what is chosen above it. */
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
