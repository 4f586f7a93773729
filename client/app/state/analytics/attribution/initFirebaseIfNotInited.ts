import { outsideServices } from '@/platform/services/outsideServices';
import { buildSettings } from '@/state/core/buildSettings';

let hasStarted = false;

/** Returns whether Firebase is available. */
export function initFirebaseIfNotInited(): boolean {
  const { firebase } = outsideServices;
  const config = buildSettings.firebaseConfig;
  if (!firebase || !config) return false;
  if (!hasStarted) firebase.start(config);
  hasStarted = true;
  return true;
}
