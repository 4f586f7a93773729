import { settings } from '@/state/core/settings';

/** Opens every module, and lets lessons start without a log-in, until the app restarts. */
export function skipLocksAndLogIn(): void {
  settings.moduleLockingIsActive = false;
  settings.skipAuthRequests = true;
}
