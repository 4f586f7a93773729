import type { ReactElement } from 'react';
import { logButtonPressToState } from '@/components/generic/logButtonPressToState';
import { TopBar } from '@/components/topBar/TopBar';
import { onPressBackOrExitIcon } from '@/navFlow/onPressBackOrExitIcon';
import { gState } from '@/state/core/gState';
import { collectionPageParams } from './collectionPageParams';

/** The title, with the way back. */
export function CollectionHeaderSection(): ReactElement {
  return (
    <TopBar
      leftIconId="TopBar_BackCharot"
      leftOnPress={goBack}
      centerText={gState.activeCollection?.getTitle() ?? null}
      centerOnPress={goBack}
      centerLabel="Go back"
      {...collectionPageParams.headerSection}
    />
  );
}

function goBack(): void {
  logButtonPressToState('Exit-icon', 'Top-bar button');
  gState.lastOnboardingAction = 'Clicked exit-icon';
  onPressBackOrExitIcon();
}
