import { gState } from '@/state/core/gState';

/** Returns a function that checks whether the same user is still logged in. Call it before using a late reply. */
export function rememberLogIn(): () => boolean {
  const token = gState.authToken;
  return () => gState.authToken === token;
}
