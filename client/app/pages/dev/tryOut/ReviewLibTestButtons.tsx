import type { ReactElement } from 'react';
import { type AttributionService, outsideServices } from '@/platform/services/outsideServices';
import { showAlert } from '@/platform/touch/alert';
import { logEventAdjust } from '@/state/analytics/attribution/logEventAdjust';
import { gState } from '@/state/core/gState';
import { redactSecrets } from '@/state/logging/redactSecrets';
import { TestButtons } from './TestButtons';

/** Names of Apple's status codes, by code. */
const trackingStatuses = [
  'ATTrackingManagerAuthorizationStatusNotDetermined',
  'ATTrackingManagerAuthorizationStatusRestricted',
  'ATTrackingManagerAuthorizationStatusDenied',
  'ATTrackingManagerAuthorizationStatusAuthorized',
];

/** Returns a handler that shows the service's reply. Some platforms lack the service or the method. */
const ask =
  (question: (service: AttributionService) => Promise<string | undefined> | undefined) => async () => {
    const answer = outsideServices.attribution && question(outsideServices.attribution);
    const text = answer ? await answer : 'Not available here';
    if (text) showAlert(text);
  };

const getName = (status: number) => trackingStatuses[status];

const buttons = {
  'Request tracking authorization': ask((service) => service.requestTracking?.().then(getName)),
  'Get tracking authorization status': ask((service) => service.getTrackingStatus?.().then(getName)),
  'gState.adjustId': () => showAlert(String(gState.adjustId ?? '')),
  "logEventAdjust('test_revenue_event', 10, 'EUR')": () => logEventAdjust('test_revenue_event', 10, 'EUR'),
  "logEventAdjust('test_event')": () => {
    console.log("Pre logEventAdjust('test_event')");
    logEventAdjust('test_event');
    console.log("Post logEventAdjust('test_event')");
  },
  "logEventAdjust('account_registration')": () => logEventAdjust('account_registration'),
  'Adjust.isEnabled': ask((service) =>
    service.getIfEnabled?.().then((isEnabled) => (isEnabled ? 'SDK is enabled' : 'SDK is disabled')),
  ),
  'Adjust.getAttribution': ask((service) =>
    service.getAttribution?.().then((attribution) => redactSecrets(attribution, 2)),
  ),
};

/** Buttons to test the attribution service (Adjust). */
export function ReviewLibTestButtons(): ReactElement {
  return <TestButtons buttons={buttons} />;
}
