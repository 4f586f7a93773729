import { leavePages } from '@/navFlow/goPage';
import { initNonAuthenticatedUser } from '@/navFlow/start/initNonAuthenticatedUser';
import { startUser } from '@/navFlow/start/startUser';
import { request } from '@/platform/outside/http';
import { handOverCollectionsBeforeLogOut } from '@/state/collections/handOverCollectionsBeforeLogOut';
import { UNSENT_KEY } from '@/state/collections/unsentCollections';
import { gState, ResetOnLogout } from '@/state/core/gState';
import { prodWrap } from '@/state/core/prodWrap';
import { setFlashMessage } from '@/state/core/setFlashMessage';
import { getServerRoot } from '@/state/logging/serverRoot';
import { stopReminders } from '@/state/notifications/stopReminders';
import {
  handOverProgressBeforeLogOut,
  removeProgressFromDevice,
} from '@/state/progress/exchange/handOverProgressBeforeLogOut';
import { getIfSavingIsOff } from '@/state/progress/getIfSavingIsOff';
import { getAllKeys, multiRemove } from '@/state/storage/keyValueStore';
import { secondaryStorage } from '@/state/storage/secondaryStorage';
import { removeVarsOfUser } from '@/state/storage/setPermVars';
import { forgetActivityOfThisRun } from '@/state/streaks/activeDays';
import { trans } from '@/texts/trans';
import { fetchUserInfoFromServer, getIfAuthExpired } from './userInfo';

/** The log-in goes last: while it is there, nobody else can take what is left for their own. */
const keysOfUser = [
  'userInfoObjectStr',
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

const TIMEOUT_MS = 3000;

let running: Promise<void> | null = null;

/** Ends the learner's use of this device and starts anew on the welcome page. Never fails. */
export function logOut(): Promise<void> {
  return endUseOnce(true);
}

/** The same when the server no longer knows the log-in. Nobody has chosen that, so the learner is told. */
export function logOutExpired(): Promise<void> {
  return endUseOnce(false);
}

function endUseOnce(isChosen: boolean): Promise<void> {
  running ??= endUse(isChosen).finally(() => {
    running = null;
  });
  return running;
}

async function endUse(isChosen: boolean): Promise<void> {
  const token = gState.authToken;
  leavePages();
  const hasExpired = !isChosen || (!!token && (await getIfAuthExpired(fetchUserInfoFromServer(TIMEOUT_MS))));
  const [isSafe] = await Promise.all([
    handOverProgressBeforeLogOut(hasExpired),
    handOverCollectionsBeforeLogOut(hasExpired),
  ]);
  try {
    removeUserFromDevice();
  } catch (error) {
    report('logOut', error);
  }
  resetUserSpecificData();
  stopReminders();
  gState.lastLogOutInSession = Date.now();
  await startUser(() => initNonAuthenticatedUser('WelcomePage'));
  if (!isChosen && isSafe) {
    setFlashMessage(trans('You were logged out. Your progress is safe: log in to go on.'));
  }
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
  removeVarsOfUser();
  multiRemove(keysOfUser);
}

export function resetUserSpecificData(): void {
  Object.assign(gState, new ResetOnLogout(), { userWasLoggedInOnLoad: false });
  // They are read from the store again when they are next needed
  globalThis.stateVarsAsyncStorage = undefined;
  secondaryStorage.reset();
  forgetActivityOfThisRun();
}

/** The device has forgotten the token already, unless an automated player has logged out. */
async function revokeServerTokenMaybe(token: string | null): Promise<void> {
  if (!token || getIfSavingIsOff()) return;
  try {
    await request(`${getServerRoot()}/users/me/token`, { method: 'DELETE', headers: { 'x-auth': token } });
  } catch (error) {
    report('logOut, revokeServerTokenMaybe()', error);
  }
}

globalThis.logOut = logOut;
