import { gState } from '@/state/core/gState';

/** Sets both the developer switches and the token, because release builds ignore the switches. */
export function pretendToBeLoggedIn(isLoggedIn: boolean): void {
  globalThis.pretendLoggedIn = isLoggedIn;
  globalThis.pretendNotLoggedIn = !isLoggedIn;
  gState.authToken = isLoggedIn ? (gState.authToken ?? 'a scene') : null;
  if (isLoggedIn) gState.userObjectsHaveBeenFetched = true;
}
