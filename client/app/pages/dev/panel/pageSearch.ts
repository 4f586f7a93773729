import { pageSources } from '../../pageLoader';

export function getAllPageNames(): string[] {
  return [...pageSources.keys()].sort((a, b) => a.localeCompare(b));
}

/** Returns the names that contain the query. Ignores case. */
export function filterPageNamesByQuery(pageNames: string[], query: string | null | undefined): string[] {
  const wanted = query?.trim().toLowerCase();
  return wanted ? pageNames.filter((name) => name.toLowerCase().includes(wanted)) : [];
}
