import { build } from '@/platform/build';
import { request } from '@/platform/http';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { getServerRoot } from './serverRoot';
import { toSafeText } from './toSafeText';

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
}

/** Posts a log object to the server in the background. Nobody waits for it, and a failed request is forgotten. */
export function logToServer(log: LogObj): void {
  try {
    if (!log) throw new Error('94485e518f');
    log.params = { ...log.params, ...getSenderParams() };
    const root = getServerRoot();
    const body = { stringifiedParams: toSafeText(log, 2), emailHeader: log.emailHeader };
    const sent = gState.authToken
      ? request(`${root}/api/auth/addLogObj`, {
          method: 'POST',
          headers: { 'x-auth': gState.authToken },
          body,
        })
      : request(`${root}/api/non-auth/addLogObj`, { method: 'POST', body });
    sent.then(
      (reply) => {
        if (reply !== 'Success') return;
        log.wasSuccesfullyUpdatedToServer = true;
        console.log(log);
      },
      () => {},
    );
  } catch (error) {
    reportLocal('logToServer', error);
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
