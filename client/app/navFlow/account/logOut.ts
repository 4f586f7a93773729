import { leavePages } from '@/navFlow/goPage';
import { initNonAuthenticatedUser } from '@/navFlow/start/initNonAuthenticatedUser';
import { startUser } from '@/navFlow/start/startUser';
import { request } from '@/platform/http';
import { handOverCollectionsBeforeLogOut } from '@/state/collections/handOverCollectionsBeforeLogOut';
import { UNSENT_KEY } from '@/state/collections/unsentCollections';
import { gState, ResetOnLogout } from '@/state/core/gState';
import { prodWrap } from '@/state/core/prodWrap';
import { getServerRoot } from '@/state/logging/serverRoot';
import { stopReminders } from '@/state/notifications/stopReminders';
import {
  handOverProgressBeforeLogOut,
  removeProgressFromDevice,
} from '@/state/progress/exchange/handOverProgressBeforeLogOut';
import { getAllKeys, multiRemove } from '@/state/storage/keyValueStore';
import { secondaryStorage } from '@/state/storage/secondaryStorage';
import { forgetActivityOfThisRun } from '@/state/streaks/activeDays';

/** The log-in goes last: while it is there, nobody else can take what is left for their own. */
const keysOfUser = [
  'userInfoObjectStr',
  'stateVarsAsyncStorage',
  'stateVarsAsyncStorage_unreadable',
  'hasFinishedWelcomePageStandalone',
  'subscribedCollectionSlugs',
  'myCollections',
  'subscribedCollections',
  UNSENT_KEY,
  'secondaryArrStorage',
  'unsentProblemReports',
  'objWithIdsOfUpdatedObjects',
  'authToken',
];
/** Single progress objects, some of them of earlier versions. */
const PROGRESS_KEY = /^(SFD_|LUH_|LH_|StatsObj$)/;

let running: Promise<void> | null = null;

/** Ends the learner's use of this device and starts anew on the welcome page. Never fails. */
export function logOut(): Promise<void> {
  running ??= endUse().finally(() => {
    running = null;
  });
  return running;
}

async function endUse(): Promise<void> {
  const token = gState.authToken;
  leavePages();
  await Promise.all([handOverProgressBeforeLogOut(), handOverCollectionsBeforeLogOut()]);
  try {
    removeUserFromDevice();
  } catch (error) {
    report('logOut', error);
  }
  resetUserSpecificData();
  stopReminders();
  gState.lastLogOutInSession = Date.now();
  await startUser(() => initNonAuthenticatedUser('WelcomePage'));
  prodWrap(forgetUserInAnalytics, 'logOut');
  revokeServerTokenMaybe(token);
}

/** The device stays the same one. */
function forgetUserInAnalytics(): void {
  if (!globalThis.PostHog) return;
  globalThis.PostHog.reset();
  globalThis.persistPostHogDeviceId?.();
}

function removeUserFromDevice(): void {
  removeProgressFromDevice();
  multiRemove(getAllKeys().filter((key) => PROGRESS_KEY.test(key)));
  multiRemove(keysOfUser);
}

export function resetUserSpecificData(): void {
  Object.assign(gState, new ResetOnLogout(), { userWasLoggedInOnLoad: false });
  // They are read from the store again when they are next needed
  globalThis.stateVarsAsyncStorage = undefined;
  secondaryStorage.reset();
  forgetActivityOfThisRun();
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
