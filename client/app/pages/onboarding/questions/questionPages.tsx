import type { ReactElement } from 'react';
import type { PageSettings } from '@/navFlow/PageSettings';
import type { PageName } from '@/navFlow/pageNames';
import {
  nilaAskLearningGoalPageSettings,
  nilaAskWhyHerePageSettings,
  nilaStreakGoalPageSettings,
} from '@/pages/onboarding/guidePageSettings';
import { Page } from '@/pages/Page';
import { NilaQuestionScreen } from './NilaQuestionScreen';
import { questionaireStepsByPage } from './questionaireStepsByPage';

function createQuestionPage(name: PageName, settings: PageSettings) {
  return class extends Page {
    constructor(props: object) {
      super(props, name, settings);
      questionaireStepsByPage.doFunForPageMaybe(name);
    }

    render(): ReactElement {
      return <NilaQuestionScreen />;
    }
  };
}

export const NilaAskWhyHerePage = createQuestionPage('NilaAskWhyHerePage', nilaAskWhyHerePageSettings);
export const NilaAskLearningGoalPage = createQuestionPage(
  'NilaAskLearningGoalPage',
  nilaAskLearningGoalPageSettings,
);
/** Also shown after a lesson that began a new streak. */
export const NilaStreakGoalPage = createQuestionPage('NilaStreakGoalPage', nilaStreakGoalPageSettings);
