import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { Stats } from '@/state/progress/records/Stats';
import type { StoredRecord } from '@/state/progress/records/storedRecord';
import { type Experiment, experimentObjectArr } from './experimentObjectArr';
import { prepareExperiments } from './experiments';
import { initAbStuff } from './initAbStuff';

const greeting: Experiment = {
  name: 'greeting',
  excludeFun: () => gState.userEmail === 'teacher@example.org',
  variations: [
    { varId: 'wave', prob: 1 },
    { varId: 'bow', prob: 0, forAllOldUsers: true },
  ],
};
experimentObjectArr.push(greeting);

function startApp(
  storedPicks: Record<string, unknown>,
  random = 0.5,
  progress: StoredRecord = {},
): Record<string, unknown> {
  jest.spyOn(Math, 'random').mockReturnValue(random);
  gState.statsObject = new Stats({ ...progress, ab: storedPicks });
  settings.ab = {
    'new-colours': 0.6,
    letters: [
      ['A', 'B'],
      [1, 3],
    ],
  };
  initAbStuff();
  return settings.ab;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a first start draws by weight and remembers the picks', () => {
  const stored = {};
  expect(startApp(stored, 0.25)).toMatchObject({ 'new-colours': true, letters: 'A' });
  expect(startApp({}, 0.26)).toMatchObject({ letters: 'B' });
  expect(stored).toMatchObject({ 'new-colours': true, letters: 'A', 'Rnd-A': 25 });
});

test('a learner keeps a pick of "no", whatever the next draw says', () => {
  const stored = { 'new-colours': false, letters: 'B' };
  expect(startApp(stored, 0.01)).toMatchObject({ 'new-colours': false, letters: 'B' });
  expect(stored['new-colours']).toBe(false);
});

test('a learner with a finished lesson gets and keeps the variation for old users', () => {
  const finishedLesson = { lessonCompletionHistoriesById: { hello: {} } };
  const stored = {};
  expect(startApp({})).toMatchObject({ greeting: 'wave' });
  expect(startApp(stored, 0.5, finishedLesson)).toMatchObject({ greeting: 'bow' });
  expect(startApp({ greeting: 'wave' }, 0.5, finishedLesson)).toMatchObject({ greeting: 'wave' });
  expect(stored).toMatchObject({ greeting: 'bow' });
});

test('from the second day on, somebody can be left out of an experiment', () => {
  gState.userEmail = 'teacher@example.org';
  const stored = { greeting: 'wave' };
  expect(startApp(stored)).toHaveProperty('greeting');
  const secondDay = { daysUserVisitedApp: [new Date(0), new Date()] };
  expect(startApp(stored, 0.5, secondDay)).not.toHaveProperty('greeting');
  expect(stored).not.toHaveProperty('greeting');
  expect(globalThis.excludedAb).toEqual(['greeting']);
  gState.userEmail = null;
});

test('an experiment applies only to its sign languages and editions', () => {
  const variations = [{ varId: 'yes', varIdNonUS: 'ja', prob: 1 }];
  const definitions: Experiment[] = [
    { name: 'everywhere', nameNonUS: 'abroad', variations },
    { name: 'elsewhere', include: ['British_Sign_Language'], variations },
    { name: 'not here', exclude: 'American_Sign_Language', variations },
    { name: 'off', turnedOff: true, variations },
  ];
  const at = (isUS: boolean) =>
    prepareExperiments(structuredClone(definitions), 'American_Sign_Language', isUS);
  expect(at(true).experiments).toEqual({ everywhere: [expect.objectContaining({ varId: 'yes' })] });
  expect(at(false).experiments).toEqual({ abroad: [expect.objectContaining({ varId: 'ja' })] });
});
