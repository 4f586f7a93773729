import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { SubComponent } from '@/components/generic/SubComponent';
import { TopBar } from '@/components/topBar/TopBar';
import { gState } from '@/state/core/gState';
import { NilaQuestionHeader } from './questions/NilaQuestionHeader';
import { questionaireStepsByPage } from './questions/questionaireStepsByPage';

/** The top bar and the guide. It stays while one of its pages follows another. */
export class NilaTopSection extends SubComponent {
  subTo = 'Page was changed' as const;

  render(): ReactElement {
    // It is drawn before its page, which would otherwise set up what is shown here
    questionaireStepsByPage.doFunForPageMaybe(gState.activePage);
    return (
      <Div alignItems="center">
        <TopBar />
        <NilaQuestionHeader />
      </Div>
    );
  }
}
