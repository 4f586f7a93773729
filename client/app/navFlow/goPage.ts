import { abParams } from '@/state/core/abParams';
import { doEval } from '@/state/core/evalsObj';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { settings } from '@/state/core/settings';
import { getIfPracticePage } from '@/state/learnFlow/getIfPracticePage';
import { handleOnboardingTransitions } from './handleOnboardingTransitions';
import { handlePostPageChangeStuff } from './handlePostPageChangeStuff';
import { getOnboardingPageSetExclusive } from './onboardingPages';
import type { PageSettings } from './PageSettings';
import { getPreviousPage } from './pageHistory';
import type { PageName } from './pageNames';
import { hideSplashScreenMaybe } from './start/splash';

const FOLLOW_UP_DELAY_MS = 10;
const FOLLOW_UP_DELAY_BACK_MS = 150;
const LONGEST_SPLASH_AFTER_PAGE_CHANGE_MS = 1500;

/** Pages that are only passed through, or that celebrate: a step back never stops on them. */
export const transitPages: ReadonlySet<string> = new Set([
  'ThankYouForFeedbackPage',
  'LetsAuthenticatePageNoLaterOption',
  'LetsAuthenticatePageWithLaterOption',
  'FinishedLessonPage',
  'FinishedRepetitionPage',
  'StreakWasExtendedPage',
  'StreakAcievementExplanationPage',
  'NewModulePage',
  'NilaLoadingAllDeafSignersPage',
  'NilaLoading1MillUsersPage',
]);

/** Whoever is logged in has nothing to do there. */
export const logInPages: ReadonlySet<string> = new Set([
  'WelcomePage',
  'LogInPage',
  'GiveNamePage',
  'AuthCodePage',
  'LetsAuthenticatePageNoLaterOption',
  'LetsAuthenticatePageWithLaterOption',
]);

/** Enters a page. Does nothing when it is already shown. */
export function goPage(requestedPage: PageName): void {
  const page: PageName = doEval('goPage 1', requestedPage) || requestedPage;
  if (settings.dontUpdateScreen) return;
  if (typeof page !== 'string') throw new Error('b73e7e9d6b6a1');
  if (page === gState.activePage) return;

  const settingsOfPageLeft = gState.activePageSettings;
  const pageCount = ++gState.pageCountInSession;
  gState.activePage = page;
  gState.pageHistory.push(page);
  gState.pageHistoryReal.push(page);
  gState.pageHistoryMs.push(Date.now());
  gState.pageVisitCount++;
  gState.activeFlowPlan?.updateOnPageChange(page);
  const onboardingEntryPages = getOnboardingPageSetExclusive();
  announcePage();
  hideSplashScreenMaybe(LONGEST_SPLASH_AFTER_PAGE_CHANGE_MS);

  if (doEval('goPage 2', page)) return;
  if (abParams.onboarding.useOnboarding) handleOnboardingTransitions(page, onboardingEntryPages);
  setTimeout(() => handlePostPageChangeStuff(page, settingsOfPageLeft, pageCount), FOLLOW_UP_DELAY_MS);
}

/** Who is home has turned down what stood before a lesson. */
function announcePage(): void {
  if (gState.activePage === 'HomePage') gState.lessonUserStartedEntering = null;
  notify('Page was changed');
}

/** Shows the loading screen until a page is entered: meanwhile there is nothing that a page could show. */
export function leavePages(): void {
  gState.activePage = '';
  gState.pageCountInSession++;
  notify('Page was changed');
}

/** Goes back one page, past transit pages and those named here for this one step, at the furthest to the stop page. */
export function goPreviousPage(extraTransitPages?: PageName | PageName[], stopAtPage?: PageName): void {
  if (gState.pageHistory.length <= 1) {
    goPage('HomePage');
    return;
  }
  if (typeof getPreviousPage() !== 'string') throw new Error('688fa3f17e');
  showPageHistory(stepBack(gState.pageHistory, [extraTransitPages ?? []].flat(), stopAtPage));
}

/** What a step back leaves of the page history: nothing but the map when there is no other page to come back to. */
export function stepBack(history: string[], extraTransitPages: string[] = [], stopAtPage?: string): string[] {
  const pageLeft = history.at(-1)!;
  const pages = history.slice(0, -1);
  const pagesPassed = new Set([pageLeft]);
  const getIfToPass = (page: string) =>
    page !== stopAtPage &&
    // The pages between were passed over: the learner would stay where they are
    (page === pageLeft || extraTransitPages.includes(page) || getIfPassedOver(page, pagesPassed));

  while (pages.length > 0 && getIfToPass(pages.at(-1)!)) pagesPassed.add(pages.pop()!);
  return pages.length > 0 ? pages : ['HomePage'];
}

/** Whether the page has nothing to show to who comes back to it. */
export function getIfPassedOver(page: string, pagesPassed = new Set<string>()): boolean {
  if (transitPages.has(page)) return true;
  if (gState.authToken && logInPages.has(page)) return true;
  if (getIfPracticePage(page)) return pagesPassed.has('FinishedRepetitionPage');
  // After a reload of the browser there is no lesson to return to
  return page === 'LessonPage' && (pagesPassed.has('FinishedLessonPage') || !gState.activeLesson);
}

/** Returns to the most recent visit of one of the pages. False, and nothing changes, when none was visited. */
export function goBackTo(...pages: PageName[]): boolean {
  if (Array.isArray(pages[0])) throw new Error('685e1fe91e');
  const position = gState.pageHistory.findLastIndex((page) => pages.includes(page as PageName));
  if (position < 0) return false;
  showPageHistory(gState.pageHistory.slice(0, position + 1));
  return true;
}

/** Puts another page history in place and shows its last page, as the browser's back and forward buttons ask. */
export function showPageHistory(pages: string[]): void {
  gState.pageHistory = pages;
  gState.activePage = pages.at(-1)!;
  announceStepBack();
}

/** A step back is no visit: it runs neither hooks nor flow plans nor onboarding steps. */
function announceStepBack(): void {
  const settingsOfPageLeft: PageSettings | undefined = gState.activePageSettings;
  const page = gState.activePage;
  const pageCount = ++gState.pageCountInSession;
  if (page === 'HomePage') gState.isInOnboarding = false;
  announcePage();
  setTimeout(() => handlePostPageChangeStuff(page, settingsOfPageLeft, pageCount), FOLLOW_UP_DELAY_BACK_MS);
}

globalThis.goPage = goPage;
