import { outsideServices } from '@/platform/services/outsideServices';
import { gState } from '@/state/core/gState';
import { logToLogPage } from '@/state/core/logToLogPage';
import { settings } from '@/state/core/settings';
import { getIfLoginIsNews } from './getIfLoginIsNews';
import { initFirebaseIfNotInited } from './initFirebaseIfNotInited';

/** Starts Firebase, and reports a new log-in. Only logs errors. */
export async function doMobileFirebaseAnalytics(): Promise<void> {
  try {
    if (!initFirebaseIfNotInited() || !getIfLoginIsNews()) return;
    const logInMethod = settings.emailIsDefaultLogin ? 'email' : 'phone';
    const event = getIfLastSessionAuthWasRegister() ? 'logSignUp' : 'logLogin';
    await outsideServices.firebase?.[event](logInMethod);
    logToLogPage({ categoryLevels: ['Firebase', event], params: { logInMethod } });
  } catch (error) {
    console.log('doMobileFirebaseAnalytics', error);
  }
}

const pagesOfNewLearners = ['GiveNamePage', 'NilaEmailPage'];

/** Returns whether this log-in created an account, judging by the pages visited. */
export function getIfLastSessionAuthWasRegister(): boolean {
  const page = gState.pageHistory.findLast(
    (name) => name === 'LogInPage' || pagesOfNewLearners.includes(name),
  );
  return page !== undefined && page !== 'LogInPage';
}
