import type { FacebookService } from './outsideServices';

const getSdk = () => require('react-native-fbsdk-next') as typeof import('react-native-fbsdk-next');

export const facebook: FacebookService = {
  start(appId) {
    const { Settings } = getSdk();
    Settings.setAppID(appId);
    Settings.initializeSDK();
  },
  allowTracking(isAllowed) {
    getSdk().Settings.setAdvertiserTrackingEnabled(isAllowed);
  },
  logCompletedRegistration(method) {
    const { AppEventsLogger } = getSdk();
    const { AppEvents, AppEventParams } = AppEventsLogger;
    AppEventsLogger.logEvent(AppEvents.CompletedRegistration, {
      [AppEventParams.RegistrationMethod]: method,
    });
  },
};
