import type { ReactElement } from 'react';
import { goPage, goPreviousPage } from '@/navFlow/goPage';
import { PageSettings } from '@/navFlow/PageSettings';
import { gState } from '@/state/core/gState';
import { Page } from '../Page';
import { FinishedScreen } from './FinishedScreen';

function leave(): void {
  if (gState.streakWasJustExtended) goPage('StreakWasExtendedPage');
  else goPreviousPage();
}

const finishedRepetitionPageSettings = new PageSettings({
  topBar: { showExitIcon: true, showFlagIcon: true },
  onPressBackOrExitIcon: leave,
});

export class FinishedRepetitionPage extends Page {
  constructor(props: object) {
    super(props, 'FinishedRepetitionPage', finishedRepetitionPageSettings);
  }

  render(): ReactElement {
    return <FinishedScreen />;
  }
}
