import { build } from '@/platform/device/build';
import { HttpError, request } from '@/platform/outside/http';
import { gState } from '@/state/core/gState';
import { getServerRoot } from '@/state/core/serverRoot';
import { settings } from '@/state/core/settings';
import { redactSecrets } from './redactSecrets';

export interface LogObj {
  /** "Automated complaint" or "Global error-handler". */
  type: string;
  message?: string;
  id?: string;
  userEmail?: string | null;
  diagnosticParams?: Record<string, unknown>;
  emailHeader?: string;
  params?: Record<string, unknown>;
  wasSuccesfullyUpdatedToServer?: true;
  /** Set when the sender has logged out, so that the log contains no data of the current user. */
  senderHasLeft?: true;
}

/** Posts a log object to the server. Returns whether the server has accepted it. Callers needn't await this. */
export async function logToServer(log: LogObj): Promise<boolean> {
  try {
    if (!log) throw new Error('94485e518f');
    const authToken = log.senderHasLeft ? null : gState.authToken;
    log.params = { ...log.params, ...(!log.senderHasLeft && getSenderParams()) };
    const root = getServerRoot();
    const body = { stringifiedParams: redactSecrets(log, 2), emailHeader: log.emailHeader };
    const path = authToken ? 'auth' : 'non-auth';
    const headers = authToken ? { 'x-auth': authToken } : undefined;
    const reply = await request(`${root}/api/${path}/addLogObj`, { method: 'POST', headers, body });
    if (reply !== 'Success') return false;
    log.wasSuccesfullyUpdatedToServer = true;
    console.log(log);
    return true;
  } catch (error) {
    if (!(error instanceof HttpError)) reportLocal('logToServer', error);
    return false;
  }
}

function getSenderParams(): Record<string, unknown> {
  return {
    userId: gState.userId,
    codeDate: settings.codeDate,
    ...(gState.userEmail && { userEmail: gState.userEmail }),
    ...(gState.userPhoneNumber && { userPhoneNumber: gState.userPhoneNumber }),
    ...(build.isIos && { isIos: true }),
    ...(build.isAndroid && { isAndroid: true }),
    ...(build.isWeb && { isWeb: true }),
  };
}

globalThis.logToServer = logToServer;
