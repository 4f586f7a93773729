import { build } from '@/platform/device/build';
import type { AttributionService } from './outsideServices';

const getSdk = () => require('react-native-adjust') as typeof import('react-native-adjust');

const getTrackingStatus = () =>
  new Promise<number>((resolve) => getSdk().Adjust.getAppTrackingAuthorizationStatus(resolve));
const requestTracking = () =>
  new Promise<number>((resolve) => getSdk().Adjust.requestAppTrackingAuthorization(resolve));

export const adjust: AttributionService = {
  start(appToken, isSandbox, tell) {
    const { Adjust, AdjustConfig } = getSdk();
    const { EnvironmentSandbox, EnvironmentProduction, LogLevelVerbose } = AdjustConfig;
    const config = new AdjustConfig(appToken, isSandbox ? EnvironmentSandbox : EnvironmentProduction);
    config.setAttributionCallback((payload) => tell('Attribution', payload));
    config.setEventTrackingSucceededCallback((payload) => tell('Event Tracking Succeeded', payload));
    config.setEventTrackingFailedCallback((payload) => tell('Event Tracking Failed', payload));
    config.setSessionTrackingSucceededCallback((payload) => tell('Session Tracking Succeeded', payload));
    config.setSessionTrackingFailedCallback((payload) => tell('Session Tracking Failed', payload));
    config.setDeferredDeeplinkCallback((payload) => tell('Deferred Deeplink', payload));
    config.setSkanUpdatedCallback((payload) => tell('Conversion Value Updated', payload));
    config.setLogLevel(LogLevelVerbose);
    Adjust.initSdk(config);
    Adjust.enable();
  },
  track(eventToken, revenue) {
    const { Adjust, AdjustEvent } = getSdk();
    const event = new AdjustEvent(eventToken);
    if (revenue) event.setRevenue(revenue.amount, revenue.currency);
    Adjust.trackEvent(event);
  },
  getDeviceId: () => new Promise((resolve) => getSdk().Adjust.getAdid(resolve)),
  getIfEnabled: () => new Promise((resolve) => getSdk().Adjust.isEnabled(resolve)),
  getAttribution: () => new Promise((resolve) => getSdk().Adjust.getAttribution(resolve)),
  // On Android these promises never resolve
  ...(build.isIos && { getTrackingStatus, requestTracking }),
};
