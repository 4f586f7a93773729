import { goPreviousPage } from '@/navFlow/goPage';
import { PageSettings } from '@/navFlow/PageSettings';
import { gState } from '@/state/core/gState';
import { goOnFromGuidePage } from './goOnFromGuidePage';
import { sayNotNowToReminders } from './reminderAnswers';

/** The back icon goes back in the onboarding; after a lesson it skips the question. */
function createQuestionSettings(): PageSettings {
  return new PageSettings({
    topBar: { showExitIcon: true },
    onPressBackOrExitIcon: () => (gState.isInOnboarding ? goPreviousPage() : goOnFromGuidePage()),
  });
}

export const nilaAskWhyHerePageSettings = createQuestionSettings();
export const nilaAskLearningGoalPageSettings = createQuestionSettings();
export const nilaStreakGoalPageSettings = createQuestionSettings();
export const nilaNotificationsPageSettings = new PageSettings({
  onPressBackOrExitIcon: sayNotNowToReminders,
});
export const nilaWhatYouAchievePageSettings = new PageSettings({});
