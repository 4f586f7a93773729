import '@/pages/root/globalEntryPoints';
import { enterLesson } from '@/navFlow/enterLesson';
import { getLesson } from '@/state/content/getLesson';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { addOrUpdateAppInstance } from '@/state/progress/addOrUpdateAppInstance';
import { initStatsObjIfNotAlreadyInited } from '@/state/progress/initStatsObjIfNotAlreadyInited';
import { getAllKeys, getItem, setItem } from '@/state/storage/keyValueStore';
import { secondaryStorage } from '@/state/storage/secondaryStorage';
import { getStreakCount } from '@/state/streaks/getStreakCount';
import { doLesson } from './doLesson';
import { playLesson } from './playLesson';
import { putLearnerAside } from './putLearnerAside';

jest.useFakeTimers({ now: new Date('2027-03-01T12:00:00') });
const sent = jest.fn();

beforeAll(() => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
  Object.assign(settings, { skipAuthRequests: true, bucketRoot: 'https://signs.example.org' });
  globalThis.luAssetLoader_lesson = undefined;
  globalThis.fetch = sent;
  secondaryStorage.init();
  initStatsObjIfNotAlreadyInited();
  addOrUpdateAppInstance();
});

const readDevice = () => Object.fromEntries(getAllKeys().map((key) => [key, getItem(key)]));
const readLearner = () =>
  JSON.parse(
    JSON.stringify([
      gState.statsObject,
      gState.lessonHistoriesByLessonId,
      gState.languageUnitHistoryObjects,
      gState.objectsToBePushedToServer,
      secondaryStorage.obj,
      settings,
      getStreakCount(),
    ]),
  );

test('what a player does leaves no trace, and what the learner did a moment before is kept', () => {
  enterLesson(getLesson('NORMAL_Today')!);
  playLesson();
  jest.setSystemTime(new Date('2027-03-02T12:00:00'));
  const learner = readLearner();
  const { statsObject } = gState;

  const bringLearnerBack = putLearnerAside();
  const device = readDevice();
  const bringBackWithinRun = putLearnerAside();
  expect(gState.statsObject!.getNumberOfPoints()).toBe(statsObject!.getNumberOfPoints());
  doLesson({ lesson: getLesson('NORMAL_Whats_your_name')! });
  setItem('authToken', 'token of a player');
  gState.authToken = 'token of a player';
  bringBackWithinRun();
  expect(gState.statsObject!.getNumberOfPoints()).toBeGreaterThan(statsObject!.getNumberOfPoints());
  jest.advanceTimersByTime(1000);
  bringLearnerBack();
  jest.advanceTimersByTime(60_000);

  expect(gState.statsObject).toBe(statsObject);
  expect(readLearner()).toEqual(learner);
  expect(readDevice()).toEqual(device);
  expect([gState.authToken, gState.isInFastTestMode, gState.activeLesson]).toEqual([null, false, null]);
  expect(sent).not.toHaveBeenCalled();
});
