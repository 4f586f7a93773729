import type { ReactElement } from 'react';
import { StandarizedPage } from '@/components/generic/StandarizedPage';
import { ButtonSettings } from '@/navFlow/ButtonSettings';
import { PageSettings } from '@/navFlow/PageSettings';
import { gState } from '@/state/core/gState';

const pageSettings = new PageSettings({
  topBar: { showBackIcon: true },
  mainIllustrationId: 'Illustration_Dog_Curious',
  headerText: "Let's create your profile, so that you never lose what you learned",
  subHeaderText: 'It takes less than a minute.',
  button1: new ButtonSettings({
    text: 'Create profile',
    onPress: null,
    inactive: () => !gState.tosCheckButtonValue,
    subTo: 'TOS checkbox was updated',
  }),
  button2: new ButtonSettings({ text: 'Later', onPress: null, textOnly: true }),
  showBySigningUpInfo: true,
});

export function PageTemplate(): ReactElement {
  gState.activePage = 'LetsAuthenticatePageWithLaterOption';
  gState.activePageSettings = pageSettings;
  return <StandarizedPage />;
}
