import { StandarizedPage } from '@/components/generic/StandarizedPage';
import { deleteAccount } from '@/navFlow/account/deleteAccount';
import { startAuthProcess } from '@/navFlow/account/startAuthProcess';
import { ButtonSettings } from '@/navFlow/ButtonSettings';
import { goPreviousPage } from '@/navFlow/goPage';
import { turnOffLoadingIconAndNotify, turnOnLoadingIcon } from '@/navFlow/loadingIcon';
import { PageSettings } from '@/navFlow/PageSettings';
import { gState } from '@/state/core/gState';
import { createPage } from '../Page';

const isLoggedIn = () => !!gState.authToken;

/** Opens the log-in, which then returns to this page. */
function logInFirst(): void {
  gState.pageToGoToWhenInited = 'DeleteUserPage';
  startAuthProcess();
}

function keepAccount(): void {
  gState.pageToGoToWhenInited = '';
  goPreviousPage();
}

async function deleteAfterAll(): Promise<void> {
  if (gState.loadingIconIsActive) return;
  turnOnLoadingIcon();
  await deleteAccount();
  turnOffLoadingIconAndNotify();
}

const deleteUserPageSettings = new PageSettings({
  path: '/delete-user',
  topBar: { showBackIcon: true },
  onPressBackOrExitIcon: keepAccount,
  headerTextId: () => (isLoggedIn() ? 'Sure?' : 'Log in first'),
  subHeaderTextId: () =>
    isLoggedIn() ? 'Are you sure that you want to delete your account?' : 'To delete your account, log in.',
  mainIllustrationId: 'Illustration_DogModularSide_Caps',
  mainIllustrationSF: 0.9,
  button1: new ButtonSettings({
    textId: () => (isLoggedIn() ? 'Yes' : 'Log in first'),
    textOnly: isLoggedIn,
    subTo: 'Loading icon was turned on or off',
    onPress: () => {
      if (isLoggedIn()) deleteAfterAll();
      else logInFirst();
    },
  }),
  button2: new ButtonSettings({ textId: 'No', onPress: keepAccount }),
});

/** Asks for confirmation before deleting the account. */
export const DeleteUserPage = createPage('DeleteUserPage', deleteUserPageSettings, StandarizedPage);
