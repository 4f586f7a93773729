import '@/pages/root/globalEntryPoints';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { addOrUpdateAppInstance } from '@/state/progress/addOrUpdateAppInstance';
import { initStatsObjIfNotAlreadyInited } from '@/state/progress/initStatsObjIfNotAlreadyInited';
import { devScenariosByPage } from '../scenes/devScenariosByPage';
import { ScreenCycle } from './ScreenCycle';

const viewIds = ['LessonPage__static~lesson', 'ProfilePage__not~logged~in', 'SPELL_FROM_VIDEO'];
let cycle: ScreenCycle;
/** The views that were shown, with their times. */
let shown: Map<string, number>;

beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
  Object.assign(settings, { skipAuthRequests: true, bucketRoot: 'https://signs.example.org' });
  initStatsObjIfNotAlreadyInited();
  addOrUpdateAppInstance();
  gState.activePage = 'HomePage';
  shown = new Map();
  cycle = new ScreenCycle(async () => {
    if (cycle.isLoaded && !shown.has(cycle.viewId)) shown.set(cycle.viewId, Date.now());
  });
  cycle.viewIds.splice(0, Number.POSITIVE_INFINITY, ...viewIds);
});
afterEach(() => cycle.close());

test('a tour shows each view for its time, can replace another tour, and restores the app', async () => {
  const onComplete = jest.fn();
  cycle.open({ intervalMs: 100, onComplete });
  await jest.advanceTimersByTimeAsync(100);
  cycle.startRun({ intervalMs: 1000, onComplete });
  await jest.advanceTimersByTimeAsync(2000);
  expect(onComplete).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(2000);
  expect(onComplete).toHaveBeenCalledTimes(2);

  expect([...shown.keys()]).toEqual(viewIds);
  const [, second, third] = [...shown.values()];
  expect(third! - second!).toBeGreaterThanOrEqual(1000);
  expect([gState.activePage, gState.isInFastTestMode, settings.devWidth]).toEqual([
    'HomePage',
    false,
    undefined,
  ]);
});

test('the time of a view can be changed while it is shown, and a pause ends it', async () => {
  cycle.open();
  await jest.advanceTimersByTimeAsync(100);
  cycle.player.startAutoPlay();
  await jest.advanceTimersByTimeAsync(1500);
  cycle.player.setAutoPlayInterval(4000);
  await jest.advanceTimersByTimeAsync(2000);
  expect(cycle.viewId).toBe(viewIds[0]);
  await jest.advanceTimersByTimeAsync(1000);
  expect(cycle.viewId).toBe(viewIds[1]);
  cycle.player.stopAutoPlay();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(cycle.viewId).toBe(viewIds[1]);
});

test('of two quick navigations only the second counts, and a failed scene shows its error', async () => {
  const setUp = jest.replaceProperty(devScenariosByPage, 'ProfilePage', {
    'not logged in': () => {
      throw new Error('no profile');
    },
  });
  cycle.open();
  cycle.navigateNext();
  cycle.navigateNext();
  await jest.advanceTimersByTimeAsync(100);
  expect([[...shown.keys()], gState.activeTask?.taskType]).toEqual([
    ['SPELL_FROM_VIDEO'],
    'SPELL_FROM_VIDEO',
  ]);

  const onComplete = jest.fn();
  cycle.startRun({ intervalMs: 1000, onComplete });
  await jest.advanceTimersByTimeAsync(5000);
  expect(onComplete).toHaveBeenCalledWith(['ProfilePage__not~logged~in']);

  const onFirstComplete = jest.fn();
  cycle.open({ intervalMs: 1000, onComplete: onFirstComplete });
  await jest.advanceTimersByTimeAsync(3000);
  cycle.startRun({ intervalMs: 1000, onComplete });
  cycle.close();
  await jest.advanceTimersByTimeAsync(1000);
  expect([onFirstComplete.mock.lastCall, onComplete.mock.lastCall]).toEqual([
    [['ProfilePage__not~logged~in']],
    [[]],
  ]);

  cycle.open();
  cycle.navigateToViewId('ProfilePage__not~logged~in');
  await jest.advanceTimersByTimeAsync(100);
  expect([cycle.problem?.title, cycle.problem?.error.message]).toEqual([
    'Scenario setup failed',
    'no profile',
  ]);
  setUp.restore();
  cycle.navigateToViewId(cycle.viewId);
  await jest.advanceTimersByTimeAsync(100);
  expect([cycle.problem, gState.activePage]).toEqual([undefined, 'ProfilePage']);
});
