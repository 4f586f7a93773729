import { settings } from '@/state/core/settings';

/** For this run, every module is open and no lesson asks for a log-in. */
export function skipLocksAndLogIn(): void {
  settings.moduleLockingIsActive = false;
  settings.skipAuthRequests = true;
}
