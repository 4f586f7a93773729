import { abParams } from '@/state/core/abParams';
import type { PageName } from './pageNames';

/** Entering these pages doesn't start the onboarding, because they also appear outside of it. */
const pagesThatDontStartOnboarding = new Set<string>([
  'ReasonsForLearningPage',
  'LessonPage',
  'NilaNotificationsPage',
  'NilaStreakGoalPage',
]);

const pagesToSkip = new Set<PageName>();

/** Returns the onboarding pages in order. */
export function getOnboardingPageArr(): PageName[] {
  return abParams.onboarding.flow;
}

/** Returns the pages that start the onboarding when entered. */
export function getOnboardingPageSetExclusive(): Set<PageName> {
  return new Set(getOnboardingPageArr().filter((page) => !pagesThatDontStartOnboarding.has(page)));
}

export function getOnboardingPagesToSkip(): Set<PageName> {
  return pagesToSkip;
}

export function getLastOnboardingPage(): PageName | null {
  return getOnboardingPageArr().findLast((page) => !pagesToSkip.has(page)) ?? null;
}
