import { goPage, leavePages } from '@/navFlow/goPage';
import type { PageName } from '@/navFlow/pageNames';
import { initNonAuthenticatedUser } from '@/navFlow/start/initNonAuthenticatedUser';
import { startUser } from '@/navFlow/start/startUser';
import { request } from '@/platform/outside/http';
import { showAlert } from '@/platform/touch/alert';
import { persistPostHogDeviceId } from '@/state/analytics/postHogDeviceId';
import { forgetWhoReported } from '@/state/analytics/problemReports';
import { fetchCollectionsForUser_serverCall } from '@/state/collections/fetchCollectionsForUser';
import { sendUnsentCollections } from '@/state/collections/persistUserCollection';
import { getUnsentCollections, UNSENT_KEY } from '@/state/collections/unsentCollections';
import { gState, ResetOnLogout } from '@/state/core/gState';
import { prodWrap } from '@/state/core/prodWrap';
import { setFlashMessage } from '@/state/core/setFlashMessage';
import { getServerRoot } from '@/state/logging/serverRoot';
import { stopReminders } from '@/state/notifications/stopReminders';
import {
  getUnsentProgress,
  removeProgressFromDevice,
  sendRestOfProgress,
} from '@/state/progress/exchange/sendRestOfProgress';
import { getIfSavingIsOff } from '@/state/progress/getIfSavingIsOff';
import { LessonHistory } from '@/state/progress/records/LessonHistory';
import { getAllKeys, getItem, multiRemove, removeItem } from '@/state/storage/keyValueStore';
import { secondaryStorage } from '@/state/storage/secondaryStorage';
import { removeVarsOfUser, setPermVars } from '@/state/storage/setPermVars';
import { storeOnDevice } from '@/state/storage/storeOnDevice';
import { forgetActivityOfThisRun } from '@/state/streaks/activeDays';
import { waitNMs } from '@/state/time/time';
import { trans } from '@/texts/trans';
import { fetchUserInfoFromServer, getIfAuthExpired } from './userInfo';

/** Whose progress the device holds, also when their log-in has expired. */
const LEARNER_KEY = 'addressOfLearner';

/** The log-in goes last, with what tells whose it is: until then, nobody else can take what is left for their own. */
const keysOfUser = [
  'hasFinishedWelcomePageStandalone',
  'subscribedCollectionSlugs',
  'myCollections',
  'subscribedCollections',
  UNSENT_KEY,
  'secondaryArrStorage',
  'objWithIdsOfUpdatedObjects',
  'userInfoObjectStr',
  LEARNER_KEY,
  'authToken',
];
/** Single progress objects of earlier versions, and when the days of this learner were sent. */
const PROGRESS_KEY = /^(SFD_|LUH_|LH_|StatsObj$|userDaysBackup_)/;

const TIMEOUT_MS = 5000;

let running: Promise<string[]> | null = null;

/**
 * Ends the learner's use of this device and starts anew on the welcome page. Who would lose something by that is asked
 * first. Never fails.
 */
export async function logOut(): Promise<void> {
  const { activePage } = gState;
  running ??= logOutIfAllIsSent().finally(() => {
    running = null;
  });
  const unsent = await running;
  if (unsent.length === 0) return;
  goPage((activePage as PageName) || 'HomePage');
  showAlert(
    trans('Your latest progress would be lost'),
    trans('The server has not got this yet: [things]. Log out all the same?', unsent.join(', ')),
    [
      { text: trans('Stay logged in'), isCancel: true },
      { text: trans('Log out'), onPress: endUse },
    ],
  );
}

/** Gives the names of what is not. */
async function logOutIfAllIsSent(): Promise<string[]> {
  leavePages();
  if (gState.authToken && !getIfSavingIsOff()) {
    const expiry = getIfAuthExpired(fetchUserInfoFromServer(TIMEOUT_MS));
    const isServerThere = await sendRest();
    if (await expiry) {
      await logOutExpired();
      return [];
    }
    // Another tab can have learned something meanwhile
    if (isServerThere && getNamesOfUnsent().length > 0) await sendRest();
    const unsent = getNamesOfUnsent();
    if (unsent.length > 0) return unsent;
  }
  await endUse();
  return [];
}

/** Gives whether the server has answered in time. */
function sendRest(): Promise<boolean> {
  const collections = fetchCollectionsForUser_serverCall().then(sendUnsentCollections);
  const rest = Promise.all([sendRestOfProgress(), collections]);
  return Promise.race([rest.then(() => true), waitNMs(TIMEOUT_MS).then(() => false)]);
}

function getNamesOfUnsent(): string[] {
  const progress = getUnsentProgress();
  const signCount = progress.filter(({ objectType }) => objectType === 'LanguageUnitHistory').length;
  return [
    ...progress.flatMap((object) =>
      object instanceof LessonHistory ? (object.getLesson()?.getTitle() ?? []) : [],
    ),
    ...getUnsentCollections().map((collection) => collection.getTitle()),
    ...(signCount > 0 ? [trans('[n] signs', signCount)] : []),
    ...(progress.some(({ objectType }) => objectType === 'Stats') ? [trans('points and days')] : []),
  ];
}

/**
 * The server no longer knows the log-in. Nobody has chosen that, so everything stays where it is until somebody logs in:
 * see `giveDeviceTo`.
 */
export async function logOutExpired(): Promise<void> {
  removeItem('authToken');
  setPermVars({ authToken: null, loggedInWithoutCode: false });
  Object.assign(gState, {
    authenticatedUserWasInited: false,
    userWasLoggedInOnLoad: false,
    serverObjCallSucceeded: null,
  });
  await startUser(() => initNonAuthenticatedUser('WelcomePage'));
  setFlashMessage(trans('You were logged out. Your progress is safe: log in to go on.'));
}

/**
 * To be called before somebody logs in. What an expired log-in has left here is theirs if they are the same person, and
 * goes if they are another.
 */
export function giveDeviceTo(address: string | null): void {
  const { authToken, nameGivenInAuthFlow, emailGivenInAuthFlow, phoneNumberGivenInAuthFlow } = gState;
  const learner = (address ?? '').trim().toLowerCase();
  const formerLearner = getItem(LEARNER_KEY);
  // Who is logged in has only corrected their address
  if (!authToken && formerLearner && formerLearner !== learner) {
    leavePages();
    removeUserFromDevice();
    resetUserSpecificData();
    gState.phoneNumberGivenInAuthFlow = phoneNumberGivenInAuthFlow;
    setPermVars({ nameGivenInAuthFlow, emailGivenInAuthFlow });
  }
  // Where there is no room for it, nobody's is better than somebody else's
  removeItem(LEARNER_KEY);
  storeOnDevice(LEARNER_KEY, learner);
}

async function endUse(): Promise<void> {
  const token = gState.authToken;
  leavePages();
  try {
    removeUserFromDevice();
  } catch (error) {
    report('logOut', error);
  }
  resetUserSpecificData();
  stopReminders();
  gState.lastLogOutInSession = Date.now();
  prodWrap(forgetUserInAnalytics, 'logOut');
  await startUser(() => initNonAuthenticatedUser('WelcomePage'));
  revokeServerTokenMaybe(token);
}

/** The device stays the same one. */
function forgetUserInAnalytics(): void {
  if (!globalThis.PostHog) return;
  globalThis.PostHog.reset();
  persistPostHogDeviceId();
}

function removeUserFromDevice(): void {
  removeProgressFromDevice();
  forgetWhoReported();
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
  forgetLessonsUnderWay();
}

/** Lessons and their steps remember how far somebody came in them. */
function forgetLessonsUnderWay(): void {
  for (const lesson of gState.course?.getLessons() ?? []) {
    lesson.setFlowState(undefined);
    lesson.flowHasBeenProcessed = false;
  }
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
