import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { getIfDevUser, getIfMayUseDevPages } from './getIfDevUser';

const configured = {
  devUserEmails: ['friend@example.org'],
  devUserEmailDomain: 'developers.example',
  devUserEmailExceptions: ['demo@developers.example'],
  devAccessEmailDomains: ['developers.example', 'partner.example'],
};
const unconfigured = Object.fromEntries(
  Object.keys(configured).map((name) => [name, settings[name as keyof typeof configured]]),
);

afterEach(() => {
  Object.assign(settings, unconfigured);
  Object.assign(gState, { userEmail: null, authToken: null, loggedInWithoutCode: false });
});

test.each<[string, boolean, boolean, boolean]>([
  ['ann@developers.example', false, true, true],
  ['ann@developers.example', true, false, false],
  ['demo@developers.example', false, false, true],
  ['friend@example.org', false, true, true],
  ['ann@partner.example', false, false, true],
  ['ann@developers.example.evil.tld', false, false, false],
  ['ann@developers.example@evil.tld', false, false, false],
  ['ann@learner.example', false, false, false],
])('%s, logged in without a code: %s', (userEmail, loggedInWithoutCode, isDevUser, mayUsePages) => {
  Object.assign(settings, configured);
  Object.assign(gState, { userEmail, authToken: 'token', loggedInWithoutCode });
  expect([getIfDevUser(), getIfMayUseDevPages()]).toEqual([isDevUser, mayUsePages]);
});

test('without settings nobody is a developer, except by an override until the app closes', () => {
  Object.assign(gState, { userEmail: 'ann@learner.example', authToken: 'token' });
  expect([getIfDevUser(), getIfMayUseDevPages()]).toEqual([false, false]);
  globalThis.devUserOverride = true;
  expect(getIfMayUseDevPages()).toBe(true);
  globalThis.devUserOverride = undefined;
});

test('the first hours of a build can be open to everybody, but a wrong clock opens nothing', () => {
  const { codeDateMs, devMS } = settings;
  const clock = jest.spyOn(Date, 'now');
  const isOpenAt = (ms: number) => {
    clock.mockReturnValue(ms);
    return getIfMayUseDevPages();
  };
  const hour = 3_600_000;
  expect([0, codeDateMs - 1, codeDateMs].map(isOpenAt)).toEqual([false, false, false]);
  settings.devMS = codeDateMs + hour;
  expect([0, codeDateMs, codeDateMs + hour].map(isOpenAt)).toEqual([false, true, false]);
  settings.devMS = devMS;
  clock.mockRestore();
});
