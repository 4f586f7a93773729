import { build } from '@/platform/device/build';
import { gState } from '@/state/core/gState';

export function userIsLoggedIn(): boolean {
  if (build.isDev && globalThis.pretendNotLoggedIn) return false;
  if (build.isDev && globalThis.pretendLoggedIn) return true;
  return Boolean(gState.authToken);
}
