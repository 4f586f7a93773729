import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { LoadingScreen } from '@/components/generic/LoadingScreen';
import { SubComponent } from '@/components/generic/SubComponent';
import { TopBar } from '@/components/topBar/TopBar';
import { gState } from '@/state/core/gState';
import { getIfWaitingForUserObjects } from '@/state/progress/getLUH';
import { Page } from '../Page';
import { RepetitionWithCardsAnswer } from './RepetitionWithCardsAnswer';
import { RepetitionWithCardsQuestion } from './RepetitionWithCardsQuestion';
import { repetitionPageSettings } from './repetitionPageSettings';
import { repetitionWithCardsParams } from './repetitionWithCardsParams';

/** Flash cards: a word, then its sign, then the learner says how well they remembered it. */
export class RepetitionWithCardsPage extends Page {
  constructor(props: object) {
    super(props, 'RepetitionWithCardsPage', repetitionPageSettings, 'User-objects loading status changed');
  }

  render(): ReactElement {
    return (
      <Div makeScreenSize backgroundColor={repetitionWithCardsParams.backgroundColor}>
        <TopBar />
        {getIfWaitingForUserObjects() ? <LoadingScreen /> : <SectionBelowTopBar />}
      </Div>
    );
  }
}

class SectionBelowTopBar extends SubComponent {
  subTo = 'Changed flashcard-screen' as const;

  render(): ReactElement {
    const luId = gState.activeFlashcard?.getId();
    if (gState.flashcardAnswerIsBeingShown) return <RepetitionWithCardsAnswer key={luId} />;
    return <RepetitionWithCardsQuestion key={luId} />;
  }
}
