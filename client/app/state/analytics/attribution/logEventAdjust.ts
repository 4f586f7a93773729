import { outsideServices } from '@/platform/services/outsideServices';
import type { AttributionEvent } from '@/state/core/editionData';
import { logToLogPage } from '@/state/core/logToLogPage';
import { settings } from '@/state/core/settings';
import { copyAdjustEventToFirebaseMaybe } from './copyAdjustEventToFirebaseMaybe';
import { getIfTurnOffAdjust } from './getIfTurnOffAdjust';

/** Sends a milestone to the attribution service. Its name needs a token of the service (`adjustEvents`). */
export function logEventAdjust(eventName: string, revenueNumber?: number, revenueCurrency?: string): void {
  copyAdjustEventToFirebaseMaybe(eventName, revenueNumber, revenueCurrency);
  if (getIfTurnOffAdjust() || settings.isInFastTestMode) return;
  try {
    const token = settings.adjustEvents[eventName as AttributionEvent];
    if (!token) throw new Error(`91092edd4f, ${eventName}`);
    outsideServices.attribution?.track(token, getRevenue(revenueNumber, revenueCurrency));
    const params = { revenueNumber, revenueCurrency };
    logToLogPage({ categoryLevels: ['Adjust', 'event', eventName], params });
  } catch (error) {
    report('2690a619f5', error);
  }
}

function getRevenue(amount: number | undefined, currency: string | undefined) {
  if (!amount) return undefined;
  if (typeof amount !== 'number') throw new Error('51a24e9329');
  if (!currency) throw new Error('80067c672a');
  return { amount, currency };
}
