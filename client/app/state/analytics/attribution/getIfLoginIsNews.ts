import { gState } from '@/state/core/gState';

/** Whether this log-in has not been sent to the outside services yet. */
export function getIfLoginIsNews(): boolean {
  return Boolean(gState.authToken) && !gState.lastAuthHasBeenLogged;
}
