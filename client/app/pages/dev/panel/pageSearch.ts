import { pageSources } from '../../pageLoader';

export function getAllPageNames(): string[] {
  return [...pageSources.keys()].sort((a, b) => a.localeCompare(b));
}

/** The names that hold the query, in any letter case. */
export function filterPageNamesByQuery(pageNames: string[], query: string | null | undefined): string[] {
  const wanted = query?.trim().toLowerCase();
  return wanted ? pageNames.filter((name) => name.toLowerCase().includes(wanted)) : [];
}
