import { goPreviousPage } from '@/navFlow/goPage';
import { PageSettings } from '@/navFlow/PageSettings';
import { gState } from '@/state/core/gState';
import { goOnFromGuidePage } from './goOnFromGuidePage';
import { sayNotNowToReminders } from './reminderAnswers';

/** In the onboarding the way back is shown, whatever the settings say. After a lesson, nobody has to answer. */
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
