import type { FirebaseService } from './outsideServices';

const getAppSdk = () => require('@react-native-firebase/app') as typeof import('@react-native-firebase/app');
const getSdk = () =>
  require('@react-native-firebase/analytics') as typeof import('@react-native-firebase/analytics');

let start: Promise<unknown> = Promise.resolve();

export const firebase: FirebaseService = {
  getIfStarted: () => getAppSdk().getApps().length > 0,
  start(config) {
    start = getAppSdk().initializeApp(config);
    // The first event tells of a failure
    start.catch(() => {});
  },
  async logEvent(name, params) {
    await start;
    const { getAnalytics, logEvent } = getSdk();
    await logEvent(getAnalytics(), name, params);
  },
  async logSignUp(method) {
    await start;
    const { getAnalytics, logSignUp } = getSdk();
    await logSignUp(getAnalytics(), { method });
  },
  async logLogin(method) {
    await start;
    const { getAnalytics, logLogin } = getSdk();
    await logLogin(getAnalytics(), { method });
  },
};
