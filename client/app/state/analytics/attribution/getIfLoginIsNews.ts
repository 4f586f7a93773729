import { gState } from '@/state/core/gState';

/** Returns whether this log-in hasn't been reported to third-party services yet. */
export function getIfLoginIsNews(): boolean {
  return Boolean(gState.authToken) && !gState.lastAuthHasBeenLogged;
}
