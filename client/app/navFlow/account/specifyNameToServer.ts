import { request } from '@/platform/outside/http';
import { gState } from '@/state/core/gState';
import { prodWrap } from '@/state/core/prodWrap';
import { getServerRoot } from '@/state/core/serverRoot';
import { getIfSavingIsOff } from '@/state/progress/getIfSavingIsOff';

/** Whoever has an account already gives it the name. Without one, the log-in takes the name along. */
export function specifyNameToServer(): void {
  prodWrap(() => {
    const { authToken, nameGivenInAuthFlow: firstName } = gState;
    if (!authToken || !firstName || getIfSavingIsOff()) return;
    const headers = { 'x-auth': authToken };
    const url = `${getServerRoot()}/api/specifyName`;
    // Nothing depends on it
    request(url, { method: 'POST', headers, body: { firstName } }).catch(() => {});
  }, 'specifyNameToServer');
}
