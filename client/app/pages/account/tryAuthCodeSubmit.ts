import {
  getInputField,
  getInputFieldValue,
  type InputFieldId,
} from '@/components/generic/inputField/InputFieldObj';
import { claimDeviceFor } from '@/navFlow/account/claimDeviceFor';
import { createLogInRequest, readToken } from '@/navFlow/account/logInRequest';
import { goPage } from '@/navFlow/goPage';
import {
  turnOffLoadingIconAndNotify,
  turnOffLoadingIconButDontNotify,
  turnOnLoadingIcon,
} from '@/navFlow/loadingIcon';
import { initAuthenticatedUser } from '@/navFlow/start/initAuthenticatedUser';
import { HttpError, request } from '@/platform/outside/http';
import { gState } from '@/state/core/gState';
import { getServerRoot } from '@/state/core/serverRoot';
import { closeFlashMessage } from '@/state/core/setFlashMessage';
import { alertMaybe } from '@/state/learnFlow/alertMaybe';
import { trans } from '@/texts/trans';
import { getIfAllInputFieldsAreValid } from './getIfAllInputFieldsAreValid';

const refusals = new Map<unknown, (code: string) => string>([
  ['INCORRECT-AUTH-CODE', (code) => trans('[code] is not the correct code', code)],
  ['NO-AUTH-CODE-TO-MATCH', () => trans('Something went wrong. It seems that no auth-code was sent.')],
  ['NO-USER', () => trans('Something went wrong')],
]);

/** Logs in with the typed code. Ignores calls while a request is pending. */
export function tryAuthCodeSubmit(): void {
  if (!getIfAllInputFieldsAreValid()) {
    alertMaybe(trans('Enter the code first'));
    return;
  }
  if (gState.isWaitingForAuthCodeResponse) return;
  const code = getInputFieldValue('auth-code')!;
  const body = createLogInRequest({ noEmail: 'd989ce645a', noPhoneNumber: '2ebc68b93a' }, code);
  submit(code, body);
}

async function submit(code: string, body: object): Promise<void> {
  gState.isWaitingForAuthCodeResponse = true;
  turnOnLoadingIcon();
  try {
    const reply = await request(`${getServerRoot()}/api/logInWithAuthCode`, { method: 'POST', body });
    const refusal = refusals.get(reply)?.(code);
    if (refusal) {
      setInputFieldErrorMessage('auth-code', refusal);
      turnOffLoadingIconAndNotify();
    } else await logIn(reply);
    getInputField('auth-code')?.resetValue();
  } catch (error) {
    report('e522a3e14bd90', error);
    // Keeps the typed code for another try
    const isRefused = error instanceof HttpError && error.status === 429;
    setInputFieldErrorMessage(
      'auth-code',
      isRefused ? trans('Too many wrong codes. Please try again later.') : trans('Something went wrong'),
    );
    turnOffLoadingIconAndNotify();
  } finally {
    gState.isWaitingForAuthCodeResponse = false;
  }
}

async function logIn(reply: unknown): Promise<void> {
  const token = readToken(reply, '626dc1c1b1');
  if (!token) throw new Error('0235a9bce6');
  // Hides older messages, such as why a log-in was needed
  closeFlashMessage();
  claimDeviceFor(gState.emailGivenInAuthFlow ?? gState.phoneNumberGivenInAuthFlow);
  await initAuthenticatedUser(token);
  turnOffLoadingIconButDontNotify();
  if (gState.activePage === 'AuthCodePage') goPage('HomePage');
}

/** Shows an error below the field until the learner types again. */
function setInputFieldErrorMessage(id: InputFieldId, text: string): void {
  const field = getInputField(id);
  if (field) field.setErrorMessage(text);
  else if (gState.activePage === 'AuthCodePage') report('setInputFieldErrorMessage #1');
}
