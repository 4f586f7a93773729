import { outsideServices } from '@/platform/services/outsideServices';
import { logToLogPage } from '@/state/core/logToLogPage';
import { settings } from '@/state/core/settings';
import { getIfLoginIsNews } from './getIfLoginIsNews';
import { getIfTurnOffAdjust } from './getIfTurnOffAdjust';
import { trackingStatus } from './trackingStatus';

let hasStarted = false;

/** Starts Facebook's SDK, and reports a new log-in. Only logs errors. */
export function doMobileFacebookAnalytics(): void {
  const { facebook } = outsideServices;
  if (!facebook || !settings.facebookAppId) return;
  try {
    if (!hasStarted) start();
    if (!getIfLoginIsNews()) return;
    facebook.logCompletedRegistration(settings.smsIsDefaultLogin ? 'phone' : 'email');
    logToLogPage({ categoryLevels: ['FB-sdk', 'logEvent'] });
  } catch (error) {
    console.log('doMobileFacebookAnalytics', error);
  }
}

function start(): void {
  outsideServices.facebook?.start(settings.facebookAppId);
  hasStarted = true;
  allowTrackingIfAgreed();
  logToLogPage({ categoryLevels: ['FB-sdk', 'initializeSDK'] });
}

/** Allows tracking if the learner has agreed to the prompt of iOS. */
async function allowTrackingIfAgreed(): Promise<void> {
  if (getIfTurnOffAdjust()) return;
  const status = await outsideServices.attribution?.getTrackingStatus?.();
  if (status === trackingStatus.authorized) outsideServices.facebook?.allowTracking(true);
}
