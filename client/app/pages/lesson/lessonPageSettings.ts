import { goFurther } from '@/navFlow/goFurther';
import { goPreviousPage } from '@/navFlow/goPage';
import { PageSettings } from '@/navFlow/PageSettings';
import { getIfPageAIsMoreRecentThanBInSession } from '@/navFlow/pageHistory';
import { logActivityLeave } from '@/state/analytics/trackActivity';
import { gState } from '@/state/core/gState';
import { precacheRepetitionAvailability } from '@/state/repetition/practiceAvailability';

const PRECACHE_DELAY_MS = 100;

export const lessonPageSettings = new PageSettings({
  topBar: {
    showExitIcon: true,
    showSkipIcon: () => Boolean(gState.isInOnboarding),
    showFlagIcon: () => !gState.isInOnboarding,
  },
  onPressBackOrExitIcon: () => {
    if (gState.isInOnboarding) goFurther('Skip lesson');
    else if (getIfLessonAfterWelcomePage()) goPreviousPage();
    else goFurther('Exit from lesson');
  },
  onPressSkipIcon: () => goFurther('Skip lesson'),
  onLeaveForNewPage: (nextPage) => {
    if (nextPage === 'FinishedLessonPage') return;
    logActivityLeave('Leaving page');
    precacheRepetitionAvailability(PRECACHE_DELAY_MS);
  },
});

/** Whether the lesson was opened from the welcome page, by a learner without a profile. */
export function getIfLessonAfterWelcomePage(): boolean {
  return !gState.authToken && getIfPageAIsMoreRecentThanBInSession('WelcomePage', 'HomePage') === true;
}
