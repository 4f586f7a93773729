import type { FirebaseConfig, FirebaseService } from './outsideServices';

const getAppSdk = () => require('@react-native-firebase/app') as typeof import('@react-native-firebase/app');
const getSdk = () =>
  require('@react-native-firebase/analytics') as typeof import('@react-native-firebase/analytics');

let start: Promise<void> = Promise.resolve();

async function startSdk(config: FirebaseConfig): Promise<void> {
  const { getApps, initializeApp } = getAppSdk();
  // On Android, the native project has initialized Firebase already
  if (getApps().length === 0) await initializeApp(config);
  // Before this call, firebase.json disables data collection
  const { getAnalytics, setAnalyticsCollectionEnabled } = getSdk();
  await setAnalyticsCollectionEnabled(getAnalytics(), true);
}

export const firebase: FirebaseService = {
  start(config) {
    start = startSdk(config);
    // `logEvent` awaits `start`, and reports its failure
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
