import { changeAppState } from '@/platform/device/appState.node';
import { textStore } from '@/platform/storage/textStore';
import { pressBackButton } from '@/platform/touch/backButton.node';
import * as appOpens from '@/state/analytics/appOpens';
import { editionData } from '@/state/core/editionData';
import { gState, State } from '@/state/core/gState';
import { initShared } from './initShared';
import { initAndroidListeners, initLoadAndUnloadListenerApp } from './platformListeners';
import { tryStartAgain } from './startUser';

// Stub: the tests show no signs
jest.mock('@/state/signs/ahead/luAssetLoader_homePage');

// All tests run offline
let reports: string[];

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(globalThis, 'reportLocal').mockImplementation(() => {});
  reports = [];
  jest.spyOn(globalThis, 'report').mockImplementation(async (...args) => {
    reports.push(String(args[0]));
  });
  for (const key of textStore.keys()) textStore.remove(key);
  globalThis.stateVarsAsyncStorage = undefined;
  editionData.serverRoot = 'http://localhost:1';
  Object.assign(gState, new State());
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

async function start(): Promise<void> {
  const started = initShared();
  await jest.advanceTimersByTimeAsync(20_000);
  await started;
}

test('the first start ends on the welcome page, the next one at home, with what was learned', async () => {
  await start();
  expect([gState.activePage, gState.userWasLoggedInOnLoad, reports]).toEqual(['WelcomePage', false, []]);
  gState.statsObject!.registerPageVisit('ProfilePage');
  textStore.set('hasFinishedWelcomePageStandalone', '1');
  await jest.advanceTimersByTimeAsync(5000);

  Object.assign(gState, new State());
  await start();
  expect(gState.activePage).toBe('HomePage');
  expect(gState.statsObject!.getDaysUserVisitedApp()).toHaveLength(1);
});

test('a broken stored text does not affect the others', async () => {
  textStore.set('stateVarsAsyncStorage', '{"pageHistory": 5, "nameGivenInAuthFlow": "Ann"}');
  textStore.set('userObjects_American_Sign_Language', '{{');
  textStore.set('contentData', '[');
  await start();
  expect([gState.activePage, gState.nameGivenInAuthFlow]).toEqual(['WelcomePage', 'Ann']);
  expect(reports).toEqual(['fetchUserObjectsFromAsyncStorage']);
});

test('a learner who is logged in starts without the server', async () => {
  textStore.set('authToken', 'token');
  await start();
  expect([gState.activePage, gState.authToken, gState.authenticatedUserWasInited]).toEqual([
    'HomePage',
    'token',
    true,
  ]);
});

test('a start that fails offers to try again', async () => {
  const get = jest.spyOn(textStore, 'get').mockImplementation(() => {
    throw new Error('The disk is gone');
  });
  await start();
  expect(gState.activePage).toBe('SomethingWentWrongPage');
  get.mockRestore();
  const secondTry = tryStartAgain();
  expect(gState.activePage).toBe('');
  await jest.advanceTimersByTimeAsync(20_000);
  await secondTry;
  expect(gState.pageHistory).toEqual(['WelcomePage']);
});

test('the back button waits for the first page', async () => {
  initAndroidListeners();
  pressBackButton();
  expect(gState.activePage).toBe('');
});

test('leaving the app saves once, although the system reports several steps', async () => {
  await start();
  const closed = jest.spyOn(appOpens, 'logAppBeingClosed');
  initLoadAndUnloadListenerApp();
  for (const state of ['inactive', 'background', 'active', 'background'] as const) {
    gState.statsObject!.registerPageVisit('HomePage');
    changeAppState(state);
  }
  expect(closed).toHaveBeenCalledTimes(2);
  expect(textStore.get('userObjects_American_Sign_Language')).toContain('"HomePage"');
});
