import { gState } from '@/state/core/gState';

/** The page that the learner would go back to. */
export function getPreviousPage(): string | null {
  if (!Array.isArray(gState.pageHistory)) throw new Error('5a03995053');
  return gState.pageHistory.at(-2) ?? null;
}

export function getSecondPreviousPage(): string | null {
  if (!Array.isArray(gState.pageHistory)) throw new Error('c2fb442229');
  return gState.pageHistory.at(-3) ?? null;
}

/** Null when neither page was visited. */
export function getIfPageAIsMoreRecentThanBInSession(pageA: string, pageB: string): boolean | null {
  if (!pageA || !pageB) throw new Error('f5bfef6fa6');
  const page = findMostRecent([pageA, pageB]);
  return page === null ? null : page === pageA;
}

export function getWhichPageMostRecentInSession(...pages: string[]): string | null {
  if (!pages[0] || !pages[1]) throw new Error('c8a54b2f80');
  return findMostRecent(pages.slice(0, 9));
}

function findMostRecent(pages: string[]): string | null {
  return gState.pageHistory.findLast((page) => page && pages.includes(page)) ?? null;
}

export function getNumberOfPagesInSessionHistory(): number {
  return gState.pageHistory?.length ?? 0;
}
