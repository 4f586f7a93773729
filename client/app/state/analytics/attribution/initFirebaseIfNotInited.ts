import { outsideServices } from '@/platform/services/outsideServices';
import { buildSettings } from '@/state/core/buildSettings';

let hasStarted = false;

/** Gives whether there is a Firebase to speak to. */
export function initFirebaseIfNotInited(): boolean {
  const { firebase } = outsideServices;
  const config = buildSettings.firebaseConfig;
  if (!firebase || !config) return false;
  if (!hasStarted) firebase.start(config);
  hasStarted = true;
  return true;
}
