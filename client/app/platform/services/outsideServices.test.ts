import { NativeModules, TurboModuleRegistry } from 'react-native';

// Metro resolves this file by itself
const nativeModuleFile = '@react-native-firebase/app/dist/module/internal/nativeModule';
jest.mock(nativeModuleFile, () => jest.requireActual(`${nativeModuleFile}.ios`));

/** Calls of the mocked native modules. The JavaScript parts of the packages are real. */
const calls: unknown[][] = [];

/** Returns a native module with methods of these names, which record their calls. */
function fakeNativeModule(methods: string, constants: object = {}) {
  const ownCalls = methods
    .split(' ')
    .map((name) => [name, async (...args: unknown[]) => void calls.push([name, ...args])]);
  return {
    ...Object.fromEntries(ownCalls),
    getConstants: () => constants,
    addListener: () => {},
    removeListeners: () => {},
  };
}

const callbacks = [
  'Attribution',
  'EventTrackingSucceeded',
  'EventTrackingFailed',
  'SessionTrackingSucceeded',
  'SessionTrackingFailed',
  'DeferredDeeplink',
  'SkanUpdated',
];

const nativeModules: Record<string, object> = {
  Adjust: {
    ...fakeNativeModule('initSdk enable trackEvent'),
    ...Object.fromEntries(callbacks.map((name) => [`set${name}CallbackImplemented`, () => {}])),
  },
  AdjustEventEmitter: fakeNativeModule(''),
  FBAccessToken: fakeNativeModule(''),
  FBSettings: fakeNativeModule('setAppID initializeSDK'),
  FBAppEventsLogger: fakeNativeModule('logEvent', {
    AppEvents: { CompletedRegistration: 'fb_mobile_complete_registration' },
    AppEventParams: { RegistrationMethod: 'fb_registration_method' },
  }),
  NativeRNFBTurboApp: fakeNativeModule('initializeApp', { NATIVE_FIREBASE_APPS: [] }),
  NativeRNFBTurboAnalytics: fakeNativeModule('logEvent setAnalyticsCollectionEnabled'),
  RNSentry: fakeNativeModule('initNativeSdk'),
};
Object.assign(NativeModules, nativeModules);
jest.spyOn(TurboModuleRegistry, 'get').mockImplementation((name) => (nativeModules[name] ?? null) as never);

Object.assign(process.env, {
  EXPO_PUBLIC_ADJUST_ID: 'abc123abc123',
  EXPO_PUBLIC_FIREBASE_CONFIG: '{}',
  EXPO_PUBLIC_FACEBOOK_APP_ID: '123456789012345',
});
const { outsideServices } = jest.requireActual<typeof import('./outsideServices')>('./outsideServices.ts');
const { attribution, firebase, facebook, nativeCrashes } = outsideServices as Required<
  typeof outsideServices
>;

beforeEach(() => calls.splice(0));

test('attribution', () => {
  attribution.start('abc123abc123', true, () => {});
  attribution.track('aaaaaa', { amount: 10, currency: 'EUR' });
  expect(calls).toEqual([
    ['initSdk', expect.objectContaining({ appToken: 'abc123abc123', environment: 'sandbox' })],
    ['enable'],
    ['trackEvent', expect.objectContaining({ eventToken: 'aaaaaa', revenue: 10, currency: 'EUR' })],
  ]);
});

test('Firebase', async () => {
  const config = {
    apiKey: 'key',
    authDomain: 'asl.example.org',
    databaseURL: 'https://asl.example.org',
    projectId: 'asl',
    storageBucket: 'asl',
    messagingSenderId: '1',
    appId: '1:1:ios:1',
  };
  firebase.start(config);
  await firebase.logLogin('email');
  await firebase.logEvent('streak_of_7', {});
  expect(calls).toEqual([
    ['initializeApp', config, expect.objectContaining({ name: '[DEFAULT]' })],
    ['setAnalyticsCollectionEnabled', true],
    ['logEvent', 'login', { method: 'email' }],
    ['logEvent', 'streak_of_7', {}],
  ]);

  // On Android, the native project initializes Firebase
  calls.splice(0);
  firebase.start(config);
  await firebase.logEvent('streak_of_10', {});
  expect(calls).toEqual([
    ['setAnalyticsCollectionEnabled', true],
    ['logEvent', 'streak_of_10', {}],
  ]);
});

test('Facebook', () => {
  facebook.start('123456789012345');
  facebook.logCompletedRegistration('email');
  expect(calls).toEqual([
    ['setAppID', '123456789012345'],
    ['initializeSDK'],
    ['logEvent', 'fb_mobile_complete_registration', 0, { fb_registration_method: 'email' }],
  ]);
});

test('crashes', () => {
  nativeCrashes.start('https://key@example.org/1', '1');
  expect(calls).toEqual([['initNativeSdk', expect.objectContaining({ dsn: 'https://key@example.org/1' })]]);
});
