import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import type { Stats } from '@/state/progress/Stats';
import type { Experiment } from './experimentObjectArr';
import { prepareExperiments } from './experiments';
import { initAbStuff } from './initAbStuff';

function startApp(storedPicks: Record<string, unknown>, random = 0.5): Record<string, unknown> {
  jest.spyOn(Math, 'random').mockReturnValue(random);
  gState.statsObject = {
    getAb: () => storedPicks,
    getDaysUserVisitedApp: () => [new Date()],
  } as unknown as Stats;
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

afterEach(() => jest.restoreAllMocks());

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
