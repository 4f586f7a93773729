import { deleteAccount } from '@/navFlow/account/deleteAccount';
import { resetUserSpecificData } from '@/navFlow/account/resetUserSpecificData';
import { goPage, leavePages } from '@/navFlow/goPage';
import { initNonAuthenticatedUser } from '@/navFlow/start/initNonAuthenticatedUser';
import { startUser } from '@/navFlow/start/startUser';
import { showAlert } from '@/platform/touch/alert';
import { gState, initialState, State } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { setFlashMessage } from '@/state/core/setFlashMessage';
import { settings } from '@/state/core/settings';
import { stopReminders } from '@/state/notifications/stopReminders';
import { removeProgressFromDevice } from '@/state/progress/exchange/sendRestOfProgress';
import { getAllKeys, multiRemove } from '@/state/storage/keyValueStore';
import { waitNMs } from '@/state/time/time';

/** Resets the app to its state after installation, and deletes the account. Asks for confirmation first. */
export async function doFullReset(): Promise<null> {
  if (gState.isInFastTestMode) {
    showAlert('Restart the app first: a bot is using it, and the learner is put aside.');
    return null;
  }
  if (!(await askForConsent())) return null;
  goPage('HomePage');
  await waitNMs(1500);
  // Stops the bots
  settings.playthroughTurnedOff = true;
  if (gState.authToken && !(await deleteAccount())) {
    showAlert('The full reset has stopped, because the account could not be deleted. Nothing is lost.');
    return null;
  }
  await resetDevice();
  await startUser(() => initNonAuthenticatedUser('WelcomePage'));
  return null;
}

function askForConsent(): Promise<boolean> {
  const whose = gState.authToken ? `the account of ${gState.userEmail ?? 'this learner'}, and ` : '';
  return new Promise((decide) =>
    showAlert('Full reset', `This deletes ${whose}all that was learned on this device.`, [
      { text: 'Cancel', isCancel: true, onPress: () => decide(false) },
      { text: 'Delete', onPress: () => decide(true) },
    ]),
  );
}

/** Clears the device several times, because other parts of the app may still be writing. */
async function resetDevice(): Promise<void> {
  leavePages();
  stopReminders();
  wipe();
  resetState();
  setFlashMessage('Doing full reset');
  await waitNMs(1500);
  wipe();
  setFlashMessage(null);
  setFlashMessage('Did full reset');
  await waitNMs(1500);
  resetState();
  wipe();
  await waitNMs(500);
  resetState();
  wipe();
  setFlashMessage(null);
  notify('Flash-message updated');
}

function wipe(): void {
  removeProgressFromDevice();
  multiRemove(getAllKeys());
}

/** Resets every field of `gState`, but doesn't show the splash screen again. */
export function resetState(): void {
  const { splashScreenWasHidden } = gState;
  resetUserSpecificData();
  for (const field of Object.keys(gState)) {
    if (!(field in initialState)) delete gState[field as keyof typeof gState];
  }
  Object.assign(gState, new State(), { splashScreenWasHidden });
}
