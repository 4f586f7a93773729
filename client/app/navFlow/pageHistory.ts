import { gState } from '@/state/core/gState';

/** Returns the page before the active one, or null. */
export function getPreviousPage(): string | null {
  if (!Array.isArray(gState.pageHistory)) throw new Error('5a03995053');
  return gState.pageHistory.at(-2) ?? null;
}

/** Returns null when neither page was visited. */
export function getIfPageAIsMoreRecentThanBInSession(pageA: string, pageB: string): boolean | null {
  if (!pageA || !pageB) throw new Error('f5bfef6fa6');
  const page = findMostRecent([pageA, pageB]);
  return page === null ? null : page === pageA;
}

function findMostRecent(pages: string[]): string | null {
  return gState.pageHistory.findLast((page) => page && pages.includes(page)) ?? null;
}
