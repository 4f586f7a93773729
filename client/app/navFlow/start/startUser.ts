import { goPage, leavePages } from '@/navFlow/goPage';
import { gState } from '@/state/core/gState';

/** A start can end in a lesson, which takes its time to open, or fails to. */
const LONGEST_WAIT_FOR_FIRST_PAGE_MS = 5000;

type Start = () => Promise<void>;

let failedStart: Start | null = null;

/** Until then there is nothing that other pages could show. */
export function getIfStartFailed(): boolean {
  return failedStart !== null;
}

/** Runs the start of a user. A page always comes: the one that the start chooses, or one that offers to try again. */
export async function startUser(start: Start): Promise<void> {
  failedStart = null;
  try {
    await start();
    const pageCount = gState.pageCountInSession;
    setTimeout(() => showHomePageMaybe(pageCount), LONGEST_WAIT_FOR_FIRST_PAGE_MS);
  } catch {
    // The start has reported it
    failedStart = start;
    goPage('SomethingWentWrongPage');
  }
}

/** Who has left the pages again meanwhile is logging out. */
function showHomePageMaybe(pageCount: number): void {
  if (gState.activePage || gState.pageCountInSession !== pageCount) return;
  report('The start ended without a page');
  goPage('HomePage');
}

export async function tryStartAgain(): Promise<void> {
  if (!failedStart) return;
  gState.pageHistory = gState.pageHistory.filter((page) => page !== 'SomethingWentWrongPage');
  leavePages();
  await startUser(failedStart);
}
