import { getAvailableLessons } from '@/state/content/getAvailableLessons';
import type { Lesson } from '@/state/content/Lesson';
import { gState } from '@/state/core/gState';
import { getOnboardingPageArr, getOnboardingPagesToSkip } from './onboardingPages';
import type { PageName } from './pageNames';

/** Returns the next page or lesson of the onboarding, or null when the onboarding is over. */
export function getNextInOnboarding(): PageName | Lesson | null {
  if (!gState.isInOnboarding) return null;
  if (gState.activePage === 'FinishedLessonPage') return 'StreakWasExtendedPage';
  // The streak page follows the lesson
  const page = gState.activePage === 'StreakWasExtendedPage' ? 'LessonPage' : gState.activePage;
  const flow = getOnboardingPageArr();
  const position = flow.indexOf(page as PageName);
  if (position < 0) console.log('Not an onboarding page', { flow, page });
  const pagesToSkip = getOnboardingPagesToSkip();
  const next = flow.slice(position + 1).find((candidate) => !pagesToSkip.has(candidate));
  if (next === 'LessonPage') return getAvailableLessons()[0] ?? null;
  return next ?? null;
}
