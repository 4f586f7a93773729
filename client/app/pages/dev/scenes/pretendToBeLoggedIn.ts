import { gState } from '@/state/core/gState';

/** In every kind of build: some look at the switches, all at the token. */
export function pretendToBeLoggedIn(isLoggedIn: boolean): void {
  globalThis.pretendLoggedIn = isLoggedIn;
  globalThis.pretendNotLoggedIn = !isLoggedIn;
  gState.authToken = isLoggedIn ? (gState.authToken ?? 'a scene') : null;
  if (isLoggedIn) gState.userObjectsHaveBeenFetched = true;
}
