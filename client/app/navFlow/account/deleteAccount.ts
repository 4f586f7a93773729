import { request } from '@/platform/outside/http';
import { gState } from '@/state/core/gState';
import { getServerRoot } from '@/state/core/serverRoot';
import { alertMaybe } from '@/state/learnFlow/alertMaybe';
import { getIfSavingIsOff } from '@/state/progress/getIfSavingIsOff';
import { trans } from '@/texts/trans';
import { logOut } from './logOut';

/** Deletes the account with all data on the server, then logs out. Returns whether the account is deleted. */
export async function deleteAccount(): Promise<boolean> {
  const { authToken } = gState;
  if (!authToken) throw new Error('f93a50d48d');
  // Bots press any button, but must not delete an account
  if (getIfSavingIsOff()) return false;
  try {
    const url = `${getServerRoot()}/api/deleteAccount`;
    const reply = await request(url, { method: 'POST', headers: { 'x-auth': authToken } });
    if (reply !== 'Success') throw new Error('The account was not deleted');
  } catch (error) {
    report('34888115ef', error);
    alertMaybe(trans('Oops! Something went wrong. We have been notified and will try to fix the error.'));
    return false;
  }
  alertMaybe(trans('You deleted the account'));
  // Without a token, the log-out sends no progress: the account is gone
  gState.authToken = null;
  await logOut();
  return true;
}
