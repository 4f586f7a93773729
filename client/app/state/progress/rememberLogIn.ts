import { gState } from '@/state/core/gState';

/**
 * Remembers who is logged in. The function that it gives tells whether that log-in still holds: what comes after its
 * end, a late reply for instance, belongs to somebody else's app by then.
 */
export function rememberLogIn(): () => boolean {
  const token = gState.authToken;
  return () => gState.authToken === token;
}
