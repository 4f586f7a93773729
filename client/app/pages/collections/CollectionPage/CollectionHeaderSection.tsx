import type { ReactElement } from 'react';
import { TopBar } from '@/components/topBar/TopBar';
import { cw, fs, standardWidth } from '@/layout/units';
import { onPressBackOrExitIcon } from '@/navFlow/onPressBackOrExitIcon';
import { gState } from '@/state/core/gState';
import { logButtonPressToState } from '@/state/logging/logButtonPressToState';
import { getTruncatedText } from '../getTruncatedText';
import { collectionPageParams } from './collectionPageParams';

const { widthBackIconCW, ...look } = collectionPageParams.headerSection;

export function CollectionHeaderSection(): ReactElement {
  const title = getTruncatedText({
    text: gState.activeCollection?.getTitle() ?? '',
    maxLength: standardWidth() - cw(widthBackIconCW),
    boldLevel: look.centerTextBoldLevel,
    fontSize: fs(look.centerTextFontSizeFS),
  });
  return (
    <TopBar
      leftIconId="TopBar_BackCharot"
      leftOnPress={goBack}
      centerText={title || null}
      centerOnPress={goBack}
      centerLabel="Go back"
      {...look}
    />
  );
}

function goBack(): void {
  logButtonPressToState('Exit-icon', 'Top-bar button');
  gState.lastOnboardingAction = 'Clicked exit-icon';
  onPressBackOrExitIcon();
}
