import { device } from '@/platform/device/device';
import { getFixtureCourse } from '@/state/content/fixtureCourse';
import { gState } from '@/state/core/gState';
import { addOrUpdateAppInstance } from '@/state/progress/addOrUpdateAppInstance';
import { getSummaryFromStats } from '@/state/progress/exchange/checkProgressSummaryWithServer';
import {
  addLessonCompletionCandidatesToStats,
  addRepSessionCompletionCandidatesToStats,
  getCompletionCandidatesFromUserDaysBackup,
} from '@/state/progress/exchange/importCompletionsFromUserDaysBackupMaybe';
import { Stats } from './Stats';

const at = (day: number, time = '12:00') => `2026-01-0${day}T${time}:00.000Z`;

beforeEach(() => {
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  Object.assign(gState, { contentData: getFixtureCourse(), course: null });
  jest.useFakeTimers({ now: new Date(at(1)) });
});
afterEach(() => {
  jest.useRealTimers();
});

test('a broken record does not affect the others', () => {
  const stats = new Stats({
    lessonCompletionHistoriesById: {
      NORMAL_Drinks: {
        arr: [{ when: at(1), score0to1: null }, { score0to1: 1 }, { when: 'soon' }, { when: at(2) }],
      },
      NORMAL_Friends: null,
    },
    lessonEnterHistoriesById: { NORMAL_Drinks: { dateArr: [at(1), 'soon', at(2)] } },
    repSessionCompletions: [{ whenStarted: at(1) }, { whenStarted: at(1), whenCompleted: at(1) }],
    notifications: [{ type: 'Next Sign' }],
    daysUserVisitedApp: [at(1), null, at(2)].filter(Boolean),
    reasonsForLearning: 'friends',
    trackingVersionUponFirstUse: '12',
    eventProbabilityNum: 1.5,
  });
  expect(stats.getLessonCompletionArr().map(({ when }) => when.toISOString())).toEqual([at(1), at(2)]);
  expect(stats.lessonEnterHistoriesById.NORMAL_Drinks!.dateArr).toHaveLength(2);
  expect(stats.getRepSessionCompletions()).toHaveLength(1);
  expect(stats.getNotifications()).toEqual([]);
  expect([stats.getReasonsForLearning(), stats.getTrackingVersionUponFirstUse()]).toEqual([['friends'], 12]);
  expect(stats.getEventProbabilityNum()).toBeLessThan(1);
});

test('fields of a wrong type are dropped: somebody else may have created the account and stored them', () => {
  const stats = new Stats({
    lessonCompletionHistoriesById: { NORMAL_Drinks: { completions: 'many' } },
    daysUserVisitedApp: 'all',
    appInstances: 'two',
    numberOfPoints: '5',
    pageVisitCounts: 'none',
    answerObj: { name: 'Ada' },
  });
  stats.addPoints(3);
  stats.registerPageVisit('HomePage');
  expect([stats.getLessonCompletionArr(), stats.getDaysUserVisitedApp(), stats.appInstances]).toEqual([
    [],
    [],
    [],
  ]);
  expect([stats.getNumberOfPoints(), stats.answerObj]).toEqual([3, { name: 'Ada' }]);
});

test('finishing a lesson counts for each of its parts after it was split', () => {
  const content = getFixtureCourse();
  for (const id of ['NORMAL_Drinks', 'NORMAL_Friends']) content.lessons[id]!.oldId = 'NORMAL_Old';
  gState.contentData = content;
  const stats = new Stats({
    lessonCompletionHistoriesById: {
      NORMAL_Old: { completions: [{ when: at(1) }] },
      NORMAL_Drinks: { completions: [{ when: at(2) }] },
    },
  });
  const lessons = Object.entries(stats.lessonCompletionHistoriesById);
  expect(
    lessons.map(([id, { completions }]) => [id, completions.map(({ oldLessonId }) => oldLessonId)]),
  ).toEqual([
    ['NORMAL_Drinks', ['NORMAL_Old', null]],
    ['NORMAL_Friends', ['NORMAL_Old']],
  ]);
});

test('a device has one record, with a day of activity for each UTC day on which the app starts', async () => {
  const stats = new Stats();
  Object.assign(gState, { statsObject: stats, userId: 'ada' });
  device.name = 'Ada’s phone';
  for (const time of [at(1, '10:00'), at(1, '23:30'), at(2, '00:30')]) {
    jest.setSystemTime(new Date(time));
    await addOrUpdateAppInstance();
  }
  device.name = null;
  expect(stats.getAppInstances()).toEqual([gState.appInstance]);
  expect(gState.appInstance).toMatchObject({ id: 'Ada’s phone', userId: 'ada', isAndroid: true });
  expect(gState.appInstance!.getDaysOfActivity()).toHaveLength(2);
});

test('the backup adds completions only on days without any', () => {
  const stats = new Stats({
    lessonCompletionHistoriesById: { NORMAL_Drinks: { completions: [{ when: at(1, '23:30') }] } },
  });
  const candidates = getCompletionCandidatesFromUserDaysBackup({
    days: [
      { lessonCompletions: [{ lessonId: 'NORMAL_Drinks', when: at(1, '08:00') }, { when: at(1) }] },
      {
        lessonCompletions: [
          { lessonId: 'NORMAL_Drinks', when: at(2), score0to1: 'good' },
          { lessonId: 'NORMAL_Drinks', when: at(2), score0to1: 0.5 },
          { lessonId: 'Gone', when: at(2) },
          { lessonId: 'Gone', when: 'soon' },
        ],
        repSessionCompletions: [{ when: at(2) }, { when: at(2, '20:00') }],
      },
    ],
  });
  expect(addLessonCompletionCandidatesToStats(stats, candidates.lessonCompletionCandidates)).toBe(2);
  expect(addRepSessionCompletionCandidatesToStats(stats, candidates.repSessionCompletionCandidates)).toBe(1);
  expect(getSummaryFromStats(stats)).toEqual({
    lessonCompletionCount: 3,
    repSessionCompletionCount: 1,
    whenLastLessonCompletion: new Date(at(2)),
    lastLessonId: 'NORMAL_Drinks',
    whenLastRepSessionCompletion: new Date(at(2)),
    furthestLessonId: 'NORMAL_Drinks',
  });
});

test('only the latest messages for developers are kept', () => {
  const stats = new Stats();
  for (let version = 1; version <= 50; version++) stats.setDevMessage(`Error in version ${version}`);
  expect(Object.keys(stats.devMessageObj)).toHaveLength(10);
  expect(stats.getDevMessageCount('Error in version 50')).toBe(1);
});
