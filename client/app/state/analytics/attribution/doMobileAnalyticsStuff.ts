import { setPermVar } from '@/state/storage/setPermVars';
import { getIfWelcomePageIsPassed } from '../getIfToTrackUserToPostHog';
import { doMobileFacebookAnalytics } from './doMobileFacebookAnalytics';
import { doMobileFirebaseAnalytics } from './doMobileFirebaseAnalytics';
import { getIfLoginIsNews } from './getIfLoginIsNews';
import { logEventAdjust } from './logEventAdjust';
import { startAttribution } from './startAttribution';

/**
 * Starts the outside services that this build has keys for, and tells each of them once of a log-in. Runs at the end of
 * every start, and when the learner goes on from the welcome page.
 */
export function doMobileAnalyticsStuff(): void {
  if (!getIfWelcomePageIsPassed()) return;
  try {
    startAttribution();
    doMobileFirebaseAnalytics();
    doMobileFacebookAnalytics();
    if (!getIfLoginIsNews()) return;
    setPermVar('lastAuthHasBeenLogged', true);
    logEventAdjust('account_authentication');
  } catch (error) {
    console.log('doMobileAnalyticsStuff', error);
  }
}
