import { goPage, leavePages } from '@/navFlow/goPage';
import { gState } from '@/state/core/gState';

/** Time limit for the first page. A lesson can open slowly, or fail to open. */
const LONGEST_WAIT_FOR_FIRST_PAGE_MS = 5000;

type Start = () => Promise<void>;

let failedStart: Start | null = null;

/** Returns whether the latest start failed, so that no other page has state to render. */
export function getIfStartFailed(): boolean {
  return failedStart !== null;
}

/** Runs `start`, which opens the first page. If it fails, opens a page that offers to try again. */
export async function startUser(start: Start): Promise<void> {
  failedStart = null;
  try {
    await start();
    const pageCount = gState.pageCountInSession;
    setTimeout(() => showHomePageMaybe(pageCount), LONGEST_WAIT_FOR_FIRST_PAGE_MS);
  } catch {
    // `start` has reported the error
    failedStart = start;
    goPage('SomethingWentWrongPage');
  }
}

/** Opens the home page when the start ended without a page, unless a log-out has begun. */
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
