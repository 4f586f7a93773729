import '@/pages/root/globalEntryPoints';
import { deleteAccount } from '@/navFlow/account/deleteAccount';
import { specifyNameToServer } from '@/navFlow/account/specifyNameToServer';
import { enterLesson } from '@/navFlow/enterLesson';
import { reminderDevice } from '@/platform/outside/notifications.node';
import { sendProblemReport } from '@/state/analytics/problemReports';
import { createCollection } from '@/state/collections/createCollection';
import { persistUserCollection } from '@/state/collections/persistUserCollection';
import { setOrRemoveAsFavourite } from '@/state/collections/setOrRemoveAsFavourite';
import { getCourse } from '@/state/content/getCourse';
import { getLesson } from '@/state/content/getLesson';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { addOrUpdateAppInstance } from '@/state/progress/addOrUpdateAppInstance';
import { sendStatsUserDaysBackupMaybe } from '@/state/progress/exchange/userDaysBackup';
import { initStatsObjIfNotAlreadyInited } from '@/state/progress/initStatsObjIfNotAlreadyInited';
import { getAllKeys, getItem, setItem } from '@/state/storage/keyValueStore';
import { secondaryStorage } from '@/state/storage/secondaryStorage';
import { getStreakCount } from '@/state/streaks/getStreakCount';
import { doLesson } from './doLesson';
import { playLesson } from './playLesson';
import { putLearnerAside } from './putLearnerAside';
import { RandomClickBot } from './RandomClickBot';

// Nobody watches the signs
jest.mock('@/state/signs/ahead/luAssetLoader_lesson');

jest.useFakeTimers({ now: new Date('2027-03-01T12:00:00') });
const sent = jest.fn();

beforeAll(() => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
  Object.assign(settings, { skipAuthRequests: true, bucketRoot: 'https://signs.example.org' });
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

test('the account of a learner who is logged in, and the reminders, stay as they are', async () => {
  const collection = createCollection('Mine');
  Object.assign(gState, { authToken: 'token', userId: 'ada', nameGivenInAuthFlow: 'Player' });
  reminderDevice.permission = { status: 'granted', canAskAgain: true };

  const bringLearnerBack = putLearnerAside();
  const copy = gState.myCollections.get(collection.getId())!;
  copy.addThing('Milk');
  persistUserCollection(copy);
  setOrRemoveAsFavourite(copy);
  specifyNameToServer();
  expect(await deleteAccount()).toBe(false);
  sendProblemReport({ type: 'Automated complaint' });
  sendStatsUserDaysBackupMaybe();
  setNotificationsMaybe!('USER-INIT');
  await jest.advanceTimersByTimeAsync(60_000);
  bringLearnerBack();

  expect(sent).not.toHaveBeenCalled();
  expect(reminderDevice.scheduled).toEqual([]);
  expect(gState.myCollections.get(collection.getId())!.getIdArr()).toEqual([]);
  gState.authToken = null;
});

test('a player goes on in a chat that the learner has only opened', () => {
  const chat = getCourse()
    .getLessons()
    .find((lesson) => lesson.isChatLesson())!;
  enterLesson(chat);
  const bringLearnerBack = putLearnerAside();
  const { activeChatStep, activeLessonHistory } = gState;
  expect(activeLessonHistory!.chatStepWasCompletedAfterEnteringLesson(activeChatStep!)).toBe(false);
  bringLearnerBack();
});

test('a run that can not begin leaves the learner in place, and the next one puts them aside', () => {
  const { statsObject } = gState;
  const lists = secondaryStorage.obj;
  const uncopyable = Symbol('uncopyable') as never;
  secondaryStorage.obj = { ...lists, REPORT: [uncopyable] };
  expect(putLearnerAside).toThrow();
  secondaryStorage.obj = lists;
  expect([gState.statsObject === statsObject, gState.isInFastTestMode]).toEqual([true, false]);
  setItem('learned afterwards', 'kept');

  const bringLearnerBack = putLearnerAside();
  expect(gState.statsObject).not.toBe(statsObject);
  setItem('learned afterwards', 'lost');
  bringLearnerBack();
  expect(getItem('learned afterwards')).toBe('kept');
});

test('the random player stops for good, and only between two steps', async () => {
  const press = jest.fn(() => expect(gState.isInFastTestMode).toBe(true));
  const bot = new RandomClickBot();
  Object.assign(gState, { activePage: 'HomePage', clickables: { 'Button Any': press } });
  bot.algo();
  bot.algo();
  await jest.advanceTimersByTimeAsync(2000);
  settings.playthroughTurnedOff = true;
  await jest.advanceTimersByTimeAsync(1000);
  expect(gState.isInFastTestMode).toBe(false);
  const count = press.mock.calls.length;
  expect(count).toBeGreaterThan(2);
  await jest.advanceTimersByTimeAsync(5000);
  expect(press).toHaveBeenCalledTimes(count);
});
