import { request } from '@/platform/outside/http';
import { gState } from '@/state/core/gState';
import { getServerRoot } from '@/state/core/serverRoot';
import { alertMaybe } from '@/state/learnFlow/alertMaybe';
import { getIfSavingIsOff } from '@/state/progress/getIfSavingIsOff';
import { trans } from '@/texts/trans';
import { logOut } from './logOut';

/**
 * Deletes the account with everything that the server knows of the learner, and then logs out. Tells whether the account
 * is gone.
 */
export async function deleteAccount(): Promise<boolean> {
  const { authToken } = gState;
  if (!authToken) throw new Error('f93a50d48d');
  // Bots press whatever they find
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
  // There is nobody left to hand the progress over to
  gState.authToken = null;
  await logOut();
  return true;
}
