import { goPage, goPreviousPage } from '@/navFlow/goPage';
import { PageSettings } from '@/navFlow/PageSettings';
import { gState } from '@/state/core/gState';
import { createPage } from '../Page';
import { FinishedScreen } from './FinishedScreen';

function leave(): void {
  if (gState.streakWasJustExtended) goPage('StreakWasExtendedPage');
  else goPreviousPage();
}

const finishedRepetitionPageSettings = new PageSettings({
  topBar: { showExitIcon: true, showFlagIcon: true },
  onPressBackOrExitIcon: leave,
});

export const FinishedRepetitionPage = createPage(
  'FinishedRepetitionPage',
  finishedRepetitionPageSettings,
  FinishedScreen,
);
