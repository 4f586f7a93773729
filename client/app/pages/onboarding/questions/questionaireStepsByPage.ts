import type { PageSettings } from '@/navFlow/PageSettings';
import {
  nilaAskLearningGoalPageSettings,
  nilaAskWhyHerePageSettings,
  nilaNotificationsPageSettings,
  nilaStreakGoalPageSettings,
  nilaWhatYouAchievePageSettings,
} from '@/pages/onboarding/guidePageSettings';
import { PrePageFunObj } from '@/pages/onboarding/PrePageFunObj';
import { gState } from '@/state/core/gState';
import { QuestionaireStep, type QuestionRecord } from './QuestionaireStep';
import { learningGoalQuestion, streakGoalQuestion, whyHereQuestion } from './questions';

/** Returns a function that sets the question and page settings for the guide's header, which renders first. */
function setUp(settings: PageSettings, question?: QuestionRecord): () => void {
  return () => {
    if (question) gState.activeQuestionaireStep = new QuestionaireStep(question);
    gState.activePageSettings = settings;
  };
}

export const questionaireStepsByPage = new PrePageFunObj({
  NilaAskWhyHerePage: setUp(nilaAskWhyHerePageSettings, whyHereQuestion),
  NilaAskLearningGoalPage: setUp(nilaAskLearningGoalPageSettings, learningGoalQuestion),
  NilaStreakGoalPage: setUp(nilaStreakGoalPageSettings, streakGoalQuestion),
  NilaNotificationsPage: setUp(nilaNotificationsPageSettings),
  NilaWhatYouAchievePage: setUp(nilaWhatYouAchievePageSettings),
});
