import '../../root/globalEntryPoints';
import * as alert from '@/platform/touch/alert';
import { doSearch } from '@/state/collections/search/doSearch';
import { getFixtureCourse } from '@/state/content/fixtureCourse';
import { editionData } from '@/state/core/editionData';
import { gState, State } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { getAllKeys, setItem } from '@/state/storage/keyValueStore';

// Jest can't run the dynamic import
jest.mock('../../devAccess/loadDevTools', () => ({
  loadDevTools: async () => require('../devTools'),
}));

let alerts: string[];
let answer: 'Delete' | 'Cancel';

beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  [alerts, answer] = [[], 'Delete'];
  jest.spyOn(alert, 'showAlert').mockImplementation((title, _message, buttons) => {
    alerts.push(title);
    buttons?.find(({ text }) => text === answer)?.onPress?.();
  });
  editionData.serverRoot = 'http://localhost:1';
  Object.assign(gState, new State(), { contentData: getFixtureCourse(), activePage: 'BrowsePage' });
  globalThis.devUserOverride = true;
});
afterEach(() => {
  jest.clearAllTimers();
  jest.restoreAllMocks();
  globalThis.devUserOverride = undefined;
  Object.assign(settings, { devModeWord: '', language: 'American', playthroughTurnedOff: undefined });
});

async function type(...queries: string[]): Promise<void> {
  for (const queryStr of queries) {
    doSearch({ queryStr });
    await jest.advanceTimersByTimeAsync(100);
  }
  await jest.advanceTimersByTimeAsync(2000);
}

test.each<[string, () => unknown, unknown]>([
  ['profilePAGE', () => gState.activePage, 'ProfilePage'],
  ['lesson normal_drinks', () => gState.activeLesson?.getId(), 'NORMAL_Drinks'],
  ['lesson ', () => gState.activeLesson, null],
  ['Speak Norwegian', () => settings.language, 'Norwegian'],
  ['speak  norwegian', () => settings.language, 'American'],
  ['ACTIVEpage!!', () => alerts, ['"BrowsePage"']],
  ['authToken!!', () => alerts, []],
  ['devModeWord!!', () => alerts, []],
])('"%s" is a command', async (query, getResult, expected) => {
  gState.authToken = 'hush';
  await type(query);
  expect(getResult()).toEqual(expected);
});

test('a command is skipped when the developer types on', async () => {
  doSearch({ queryStr: 'HomePage' });
  await jest.advanceTimersByTimeAsync(700);
  doSearch({ queryStr: 'HomePageX' });
  await jest.advanceTimersByTimeAsync(2000);
  expect(gState.activePage).toBe('BrowsePage');
});

test('commands work only for developers, or after the secret word', async () => {
  globalThis.devUserOverride = undefined;
  await type('ProfilePage', 'Do full reset', '');
  expect([gState.activePage, alerts]).toEqual(['BrowsePage', []]);
  settings.devModeWord = 'opensesame';
  await type('Open, sesame!', 'Open sesame!');
  expect(gState.flashMessage).toBe('Hello 👨💻');
  await type('ProfilePage');
  expect(gState.activePage).toBe('ProfilePage');
});

describe('the full reset', () => {
  const secrets = () => getAllKeys().filter((key) => key.startsWith('secret'));

  beforeEach(() => setItem('secret', 'x'));

  test('asks before it does anything', async () => {
    answer = 'Cancel';
    await type('Do full-reset!');
    await jest.advanceTimersByTimeAsync(20_000);
    expect([alerts, secrets(), gState.activePage]).toEqual([['Full reset'], ['secret'], 'BrowsePage']);
  });

  test('stops when the account can not be deleted, and says so', async () => {
    jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('fetch failed'));
    gState.authToken = 'token';
    await type('Do full reset');
    await jest.advanceTimersByTimeAsync(20_000);
    expect([alerts.at(-1), secrets(), gState.authToken]).toEqual([
      expect.stringContaining('stopped'),
      ['secret'],
      'token',
    ]);
  });

  test('clears the device and restarts the app', async () => {
    jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('Success'));
    Object.assign(gState, {
      authToken: 'token',
      nameOfUser: 'Ada',
      leftOver: true,
      splashScreenWasHidden: true,
    });
    await type('Do full reset');
    await jest.advanceTimersByTimeAsync(20_000);
    expect(secrets()).toEqual([]);
    expect(gState).toMatchObject({
      authToken: null,
      nameOfUser: null,
      activePage: 'WelcomePage',
      splashScreenWasHidden: true,
    });
    expect(gState).not.toHaveProperty('leftOver');
    gState.missingLUs.add('a set is a set again');
  });
});
