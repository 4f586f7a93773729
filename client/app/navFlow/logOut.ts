import { request } from '@/platform/http';
import { gState, ResetOnLogout } from '@/state/core/gState';
import { getServerRoot } from '@/state/logging/serverRoot';
import {
  handOverProgressBeforeLogOut,
  removeProgressFromDevice,
} from '@/state/progress/handOverProgressBeforeLogOut';
import { getAllKeys, removeItem } from '@/state/storage/keyValueStore';
import { secondaryStorage } from '@/state/storage/secondaryStorage';
import { initNonAuthenticatedUser } from './initNonAuthenticatedUser';
import { startUser } from './startUser';

const keysOfUser = [
  'authToken',
  'userInfoObjectStr',
  'stateVarsAsyncStorage',
  'stateVarsAsyncStorage_unreadable',
  'hasFinishedWelcomePageStandalone',
  'subscribedCollectionSlugs',
  'myCollections',
  'subscribedCollections',
  'secondaryArrStorage',
  'objWithIdsOfUpdatedObjects',
];
/** Single progress objects, some of them of earlier versions. */
const PROGRESS_KEY = /^(SFD_|LUH_|LH_|StatsObj$)/;

/** Ends the learner's use of this device and starts anew on the welcome page. Never fails. */
export async function logOut(): Promise<void> {
  const token = gState.authToken;
  await handOverProgressBeforeLogOut();
  try {
    removeUserFromDevice();
  } catch (error) {
    report('logOut', error);
  }
  resetUserSpecificData();
  gState.lastLogOutInSession = Date.now();
  await startUser(() => initNonAuthenticatedUser('WelcomePage'));
  revokeServerTokenMaybe(token);
}

function removeUserFromDevice(): void {
  for (const key of keysOfUser) removeItem(key);
  removeProgressFromDevice();
  for (const key of getAllKeys()) if (PROGRESS_KEY.test(key)) removeItem(key);
}

export function resetUserSpecificData(): void {
  Object.assign(gState, new ResetOnLogout(), { userWasLoggedInOnLoad: false });
  // They are read from the store again when they are next needed
  globalThis.stateVarsAsyncStorage = undefined;
  secondaryStorage.reset();
}

/** The device has forgotten the token already. */
async function revokeServerTokenMaybe(token: string | null): Promise<void> {
  if (!token) return;
  try {
    await request(`${getServerRoot()}/users/me/token`, { method: 'DELETE', headers: { 'x-auth': token } });
  } catch (error) {
    report('logOut, revokeServerTokenMaybe()', error);
  }
}

globalThis.logOut = logOut;
