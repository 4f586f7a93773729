import type { ReactElement } from 'react';
import { Button } from '@/components/generic/button/Button';
import { cw } from '@/layout/units';
import { goPage } from '@/navFlow/goPage';
import { PageSettings } from '@/navFlow/PageSettings';
import { gState } from '@/state/core/gState';
import { getIfReadyForRepetition } from '@/state/repetition/getIfReadyForRepetition';
import type { PracticeMode } from '@/state/repetition/getRepetitionModes';
import { updateAvailability } from '@/state/repetition/practiceAvailability';
import { Page } from '../Page';
import { PracticeCardsSection } from './PracticeCardsSection';
import { PracticePageFrame } from './PracticePageFrame';
import { practicePageParams } from './practicePageParams';
import { enterPractice, startPractice } from './startPractice';

const chooseRepetitionTypePageSettings = new PageSettings({ headerTextId: 'Practice' });

/** The Practice tab: the learner chooses a kind of practice. */
export class ChooseRepetitionTypePage extends Page {
  constructor(props: object) {
    super(
      props,
      'ChooseRepetitionTypePage',
      chooseRepetitionTypePageSettings,
      'User-objects loading status changed',
    );
  }

  extraComponentDidMount(): void {
    gState.activeCollection = null;
    if (getIfReadyForRepetition() && !gState.activeRepSession) enterPractice({ isForCaching: true });
  }

  render(): ReactElement {
    return <ChooseRepetitionTypePageContent />;
  }
}

export function ChooseRepetitionTypePageContent(): ReactElement {
  const { isReady } = updateAvailability();
  const { marginTopCW, textId, textColor } = practicePageParams.ctaButton;
  return (
    <PracticePageFrame isReady={isReady}>
      <PracticeCardsSection onModePress={handleModePress} />
      {!isReady && (
        <Button
          textId={textId}
          textColor={textColor}
          makeModuleCardYellow
          marginTop={cw(marginTopCW)}
          goTo="HomePage"
        />
      )}
    </PracticePageFrame>
  );
}

function handleModePress(mode: PracticeMode): void {
  if (mode.isAvailable && mode.key === 'fingerspellingChallenge')
    goPage('ChooseFingerspellingDifficultyPage');
  else if (mode.isAvailable && getIfLeftInTheMiddle(mode)) {
    goPage(mode.key === 'quiz' ? 'RepetitionWithTasksPage' : 'RepetitionWithCardsPage');
  } else startPractice(mode);
}

/** Returns whether an unfinished quiz or flash card session of this kind can be resumed. */
function getIfLeftInTheMiddle({ key }: PracticeMode): boolean {
  const session = gState.activeRepSession;
  if (!session || session.getCollection() || session.getPercentProgress() >= 100) return false;
  return key === 'quiz'
    ? session.getIfTaskRepetition()
    : key === 'flashcards' && session.getIfFlashcardRepetition();
}
