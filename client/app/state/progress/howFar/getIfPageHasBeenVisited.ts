import { gState } from '@/state/core/gState';

/** For hook code, which shows something only once. */
export function getIfPageHasBeenVisited(pageName: string): boolean {
  if (!pageName) throw new Error('63d6429f33');
  const stats = gState.statsObject;
  return Boolean(stats?.getWhenPageLastWasVisited(pageName) || stats?.getNumberOfVisitsToPage(pageName));
}
