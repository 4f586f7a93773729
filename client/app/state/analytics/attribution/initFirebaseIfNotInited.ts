import { outsideServices } from '@/platform/services/outsideServices';
import { buildSettings } from '@/state/core/buildSettings';

/** Gives whether there is a Firebase to speak to. Android starts it with the app, from the same configuration. */
export function initFirebaseIfNotInited(): boolean {
  const { firebase } = outsideServices;
  const config = buildSettings.firebaseConfig;
  if (!firebase || !config) return false;
  if (!firebase.getIfStarted()) firebase.start(config);
  return true;
}
