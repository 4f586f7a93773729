import { logEventPostHog } from '@/state/analytics/logEventPostHog';
import { eqOr } from '@/state/basics/eqOr';
import { gState } from '@/state/core/gState';
import { setPermVar, setPermVars } from '@/state/storage/setPermVars';
import { getLastOnboardingPage } from './onboardingPages';
import { getPreviousPage } from './pageHistory';
import type { PageName } from './pageNames';

/** Starts, completes and ends the onboarding. `goPage` calls this with the page that it has just entered. */
export function handleOnboardingTransitions(page: PageName, entryPages: Set<PageName>): void {
  if (!gState.isInOnboarding && entryPages.has(page)) {
    gState.isInOnboarding = true;
    setPermVars({ msOnboardingStart: Date.now(), onboardingStatus: 'Initiated' });
    logEventPostHog('onboarding_start');
  }
  if (!gState.isInOnboarding) return;

  const lastPage = getLastOnboardingPage();
  const isCompleted = lastPage && getPreviousPage() === lastPage;
  if (isCompleted) {
    logEventPostHog('onboarding_complete');
    setPermVar('onboardingStatus', 'Completed');
  }
  if (isCompleted || eqOr(page, 'HomePage', 'NewModulePage')) {
    gState.isInOnboarding = false;
    if (gState.onboardingStatus !== 'Completed') setPermVar('onboardingStatus', 'Exited');
  }
}
