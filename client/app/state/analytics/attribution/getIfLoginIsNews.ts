import { gState } from '@/state/core/gState';

/** The outside services were not told of this log-in yet. */
export function getIfLoginIsNews(): boolean {
  return Boolean(gState.authToken) && !gState.lastAuthHasBeenLogged;
}
