import { request } from '@/platform/outside/http';
import { gState } from '@/state/core/gState';
import { prodWrap } from '@/state/core/prodWrap';
import { getServerRoot } from '@/state/core/serverRoot';
import { getIfSavingIsOff } from '@/state/progress/getIfSavingIsOff';

/** Sends the name to the server when the learner is logged in. Otherwise the log-in request carries it. */
export function specifyNameToServer(): void {
  prodWrap(() => {
    const { authToken, nameGivenInAuthFlow: firstName } = gState;
    if (!authToken || !firstName || getIfSavingIsOff()) return;
    const headers = { 'x-auth': authToken };
    const url = `${getServerRoot()}/api/specifyName`;
    // A lost name is harmless
    request(url, { method: 'POST', headers, body: { firstName } }).catch(() => {});
  }, 'specifyNameToServer');
}
