import type { AttributionService } from '@/platform/services/outsideServices';
import type { LogPageEntry } from '@/state/core/logToLogPage';

/** Calls of the services, in order. */
let told: unknown[][];

const tell =
  (what: string) =>
  (...details: unknown[]) => {
    told.push([what, ...details]);
  };

const fakeAttribution = (): AttributionService => ({
  start: tell('attribution start'),
  track: tell('attribution'),
  getDeviceId: async () => 'device 1',
});

/** Starts the app with fresh modules, as at a new launch. */
function startRun(attribution = fakeAttribution()) {
  jest.resetModules();
  told = [];
  const { settings } = require('@/state/core/settings') as typeof import('@/state/core/settings');
  const { buildSettings } =
    require('@/state/core/buildSettings') as typeof import('@/state/core/buildSettings');
  const { gState } = require('@/state/core/gState') as typeof import('@/state/core/gState');
  const { build } = require('@/platform/device/build') as typeof import('@/platform/device/build');
  const { outsideServices } =
    require('@/platform/services/outsideServices') as typeof import('@/platform/services/outsideServices');
  Object.assign(outsideServices, {
    attribution,
    firebase: {
      start: tell('firebase start'),
      logEvent: tell('firebase'),
      logSignUp: tell('firebase sign-up'),
      logLogin: tell('firebase log-in'),
    },
    facebook: {
      start: tell('facebook start'),
      allowTracking: tell('facebook tracking'),
      logCompletedRegistration: tell('facebook'),
    },
  });
  Object.assign(settings, {
    adjustId: 'abc123abc123',
    adjustEvents: { account_authentication: 'aaaaaa', streak_of_7: 'bbbbbb', test_revenue_event: 'cccccc' },
    facebookAppId: '123456789012345',
  });
  buildSettings.firebaseConfig = { projectId: 'asl' } as never;
  globalThis.report = jest.fn();
  const { doMobileAnalyticsStuff } =
    require('./doMobileAnalyticsStuff') as typeof import('./doMobileAnalyticsStuff');
  const { logEventAdjust } = require('./logEventAdjust') as typeof import('./logEventAdjust');
  const { requestAdjustTrackingPermission } =
    require('./requestAdjustTrackingPermission') as typeof import('./requestAdjustTrackingPermission');
  const { getAdjustIdAsync } = require('./getAdjustIdAsync') as typeof import('./getAdjustIdAsync');
  const getSteps = () =>
    (gState.loggingLog as LogPageEntry[])
      .filter(({ categoryLevels }) => categoryLevels[1] === 'tracking-permission')
      .map(({ categoryLevels }) => categoryLevels[2]);
  return {
    settings,
    buildSettings,
    gState,
    build,
    outsideServices,
    getAdjustIdAsync,
    getSteps,
    doMobileAnalyticsStuff,
    logEventAdjust,
    requestAdjustTrackingPermission,
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['streak_of_7', undefined, undefined, [['attribution', 'bbbbbb', undefined]], null],
  ['test_revenue_event', 10, 'EUR', [['attribution', 'cccccc', { amount: 10, currency: 'EUR' }]], null],
  ['test_revenue_event', 10, undefined, [], '80067c672a'],
  ['account_registration', undefined, undefined, [], '91092edd4f, account_registration'],
])('the milestone %s with %s %s', (name, amount, currency, expected, problem) => {
  const { logEventAdjust } = startRun();
  logEventAdjust(name, amount, currency);
  expect(told).toEqual(expected);
  if (problem) expect(report).toHaveBeenCalledWith('2690a619f5', new Error(problem));
  else expect(report).not.toHaveBeenCalled();
});

test('Firebase gets its copies of milestones also while attribution is off', async () => {
  const { settings, logEventAdjust } = startRun();
  Object.assign(settings, { turnOffAdjust: true, firebaseCopyEvents: { streak_of_7: true } });
  logEventAdjust('streak_of_7');
  logEventAdjust('streak_of_10');
  await jest.advanceTimersByTimeAsync(0);
  expect(told).toEqual([
    ['firebase start', { projectId: 'asl' }],
    ['firebase', 'streak_of_7', {}],
  ]);
});

test('a log-in is reported once, and no service starts while the welcome page is open', async () => {
  const { gState, doMobileAnalyticsStuff } = startRun();
  gState.activePage = 'WelcomePage';
  doMobileAnalyticsStuff();
  expect(told).toEqual([]);

  gState.activePage = 'HomePage';
  doMobileAnalyticsStuff();
  const started = ['attribution start', 'firebase start', 'facebook start'];
  expect(told.map(([what]) => what)).toEqual(started);

  Object.assign(gState, { authToken: 'secret', pageHistory: ['LogInPage', 'GiveNamePage', 'HomePage'] });
  doMobileAnalyticsStuff();
  doMobileAnalyticsStuff();
  expect(told.slice(started.length)).toEqual([
    ['firebase sign-up', 'phone'],
    ['facebook', 'email'],
    ['attribution', 'aaaaaa', undefined],
  ]);
  await jest.advanceTimersByTimeAsync(5000);
  expect(gState.adjustId).toBe('device 1');
});

test('a build without keys calls no service', () => {
  const { settings, buildSettings, gState, doMobileAnalyticsStuff, requestAdjustTrackingPermission } =
    startRun();
  Object.assign(settings, { adjustId: '', facebookAppId: '' });
  buildSettings.firebaseConfig = null;
  Object.assign(gState, { authToken: 'secret', activePage: 'HomePage' });
  doMobileAnalyticsStuff();
  requestAdjustTrackingPermission();
  expect(told).toEqual([]);
});

test("waiting for the device's id ends after the timeout", async () => {
  let answer = (_id: string) => {};
  const getDeviceId = () => new Promise<string>((resolve) => (answer = resolve));
  const { getAdjustIdAsync, gState } = startRun({ ...fakeAttribution(), getDeviceId });
  const id = getAdjustIdAsync(250);
  await jest.advanceTimersByTimeAsync(250);
  expect(await id).toBeNull();
  answer('device 2');
  await jest.advanceTimersByTimeAsync(0);
  expect(gState.adjustId).toBe('device 2');
});

test.each([
  [1000, 3, ['request-start', 'request-result']],
  [60_000, 14, ['request-give-up']],
])(
  'the tracking prompt of iOS is retried until the service can show it, after %i ms',
  async (ms, retries, end) => {
    const { build, outsideServices, getSteps, requestAdjustTrackingPermission } = startRun();
    build.isIos = true;
    const canAsk = { getTrackingStatus: async () => 0, requestTracking: async () => 3 };
    setTimeout(() => Object.assign(outsideServices.attribution!, canAsk), ms);
    requestAdjustTrackingPermission();
    requestAdjustTrackingPermission();
    await jest.advanceTimersByTimeAsync(ms + 1000);
    const scheduled = Array.from({ length: retries }, () => 'request-retry-scheduled');
    const [first, ...rest] = scheduled;
    expect(getSteps()).toEqual(['flow-active', first, 'flow-skip', ...rest, ...end]);
  },
);
