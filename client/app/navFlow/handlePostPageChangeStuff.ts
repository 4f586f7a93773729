import { afterInteractions } from '@/platform/device/afterInteractions';
import { trackPageVisit } from '@/state/analytics/trackPageVisit';
import { doEval } from '@/state/core/evalsObj';
import { gState } from '@/state/core/gState';
import { sendStatsUserDaysBackupMaybe } from '@/state/progress/exchange/userDaysBackup';
import { saveStatsObjInABit } from '@/state/progress/saveStatsObj';
import { luAssetLoader_homePage } from '@/state/signs/ahead/luAssetLoader_homePage';
import type { PageSettings } from './PageSettings';

const USER_DAYS_BACKUP_DELAY_MS = 1000;
let userDaysBackupWasScheduled = false;

/**
 * What follows a page change once the new page is drawn. `pageCount` is the page count of that change: when the learner
 * has gone on meanwhile, the rest is dropped.
 */
export async function handlePostPageChangeStuff(
  page: string,
  previousPageSettings: PageSettings | undefined,
  pageCount: number,
): Promise<void> {
  const learnerHasGoneOn = () => gState.pageCountInSession !== pageCount;
  // Its code may still be on its way. A page that never comes has nothing to follow it
  await globalThis.pageLoader?.loadPage(page).catch(() => undefined);
  await afterInteractions();
  if (learnerHasGoneOn()) return;
  if (doEval('handlePostPageChangeStuff: before', { page, previousPageSettings, pageCount })) return;
  gState.activePageSettings?.onPostMount();
  if (learnerHasGoneOn()) return;
  trackPageVisit(page);
  scheduleUserDaysBackupOnce();
  registerPageVisit(page);
  previousPageSettings?.onLeaveForNewPage?.(page);
  if (page === 'HomePage') luAssetLoader_homePage();
}

function scheduleUserDaysBackupOnce(): void {
  if (userDaysBackupWasScheduled) return;
  userDaysBackupWasScheduled = true;
  setTimeout(sendStatsUserDaysBackupMaybe, USER_DAYS_BACKUP_DELAY_MS);
}

function registerPageVisit(page: string): void {
  if (!gState.statsObject) return;
  gState.statsObject.registerPageVisit(page);
  saveStatsObjInABit();
}
