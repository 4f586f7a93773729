import type { PageSettings } from '@/navFlow/PageSettings';
import {
  nilaAskLearningGoalPageSettings,
  nilaAskWhyHerePageSettings,
  nilaNotificationsPageSettings,
  nilaStreakGoalPageSettings,
  nilaWhatYouAchievePageSettings,
} from '@/pages/onboarding/guidePageSettings';

import { gState } from '@/state/core/gState';
import { QuestionaireStep, type QuestionRecord } from './QuestionaireStep';
import { learningGoalQuestion, streakGoalQuestion, whyHereQuestion } from './questions';

/** Runs a set-up function per page, before the page and its header render. */
class PrePageFunObj {
  private lastPage = '';
  private lastLogOut: unknown;

  constructor(private readonly funByPage: Partial<Record<string, () => void>>) {}

  /** Sets the page up, unless it was already the last one set up. A log-out clears that. */
  doFunForPageMaybe(page: string): void {
    const { lastLogOutInSession } = gState;
    if (page === this.lastPage && lastLogOutInSession === this.lastLogOut) return;
    this.lastPage = page;
    this.lastLogOut = lastLogOutInSession;
    this.funByPage[page]?.();
  }
}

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
