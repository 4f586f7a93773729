import type { ReactElement } from 'react';
import { StandarizedPage } from '@/components/generic/StandarizedPage';
import { ButtonSettings } from '@/navFlow/ButtonSettings';
import { goPreviousPage } from '@/navFlow/goPage';
import { PageSettings } from '@/navFlow/PageSettings';
import { getPreviousPage } from '@/navFlow/pageHistory';
import type { PageName } from '@/navFlow/pageNames';
import { getIfStartFailed, tryStartAgain } from '@/navFlow/start/startUser';
import { gState } from '@/state/core/gState';
import { Page } from '../Page';

/** Skips the previous page, because that one failed. */
function goOn(): void {
  if (getIfStartFailed()) tryStartAgain();
  else goPreviousPage(getPreviousPage() as PageName);
}

const somethingWentWrongPageSettings = new PageSettings({
  topBar: { showExitIcon: true },
  headerTextId: 'Oops! Something went wrong.',
  subHeaderTextId: 'We have been notified, and will try to fix this bug.',
  mainIllustrationId: 'Illustration_Dog_Sad',
  mainIllustrationSF: 0.55,
  button1: new ButtonSettings({
    textId: () => (getIfStartFailed() ? 'Try again' : 'Continue'),
    onPress: goOn,
  }),
  onPressBackOrExitIcon: goOn,
});

/** Also shown when the start failed; its button then retries. */
export class SomethingWentWrongPage extends Page {
  constructor(props: object) {
    super(props, 'SomethingWentWrongPage', somethingWentWrongPageSettings);
    // A loading icon would hide the button's text
    gState.loadingIconIsActive = false;
  }

  render(): ReactElement {
    return <StandarizedPage />;
  }
}
