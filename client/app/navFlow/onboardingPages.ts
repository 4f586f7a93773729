import { abParams } from '@/state/core/abParams';
import type { PageName } from './pageNames';

/** They also appear outside the onboarding, so that entering them does not start it. */
const pagesThatDontStartOnboarding = new Set<string>([
  'ReasonsForLearningPage',
  'LessonPage',
  'NilaNotificationsPage',
  'NilaStreakGoalPage',
]);

const pagesToSkip = new Set<PageName>();

/** The pages that lead a new learner into the app, in order. */
export function getOnboardingPageArr(): PageName[] {
  return abParams.onboarding.flow;
}

/** The pages whose entry starts the onboarding. */
export function getOnboardingPageSetExclusive(): Set<PageName> {
  return new Set(getOnboardingPageArr().filter((page) => !pagesThatDontStartOnboarding.has(page)));
}

export function getOnboardingPagesToSkip(): Set<PageName> {
  return pagesToSkip;
}

export function getLastOnboardingPage(): PageName | null {
  return getOnboardingPageArr().findLast((page) => !pagesToSkip.has(page)) ?? null;
}
