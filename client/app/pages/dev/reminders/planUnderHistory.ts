import { gState } from '@/state/core/gState';
import { getNotificationsToSend } from '@/state/notifications/getNotificationsToSend';
import type { Notification } from '@/state/progress/records/Notification';
import { Stats } from '@/state/progress/records/Stats';
import { secondaryStorage } from '@/state/storage/secondaryStorage';
import { clearActivitySinceLaunch } from '@/state/streaks/activeDays';
import { calculateStreakStuff } from '@/state/streaks/considerCalculatingStreakStuff';
import { getStartOfDay, getTimeOnDay } from '@/state/time/calendar';

const HOUR_OF_LESSONS = 12.25;

/** Sample histories: the days on which the learner took a lesson, as days before today. */
export const historyScenarios = {
  'as-is': { label: 'As is' },
  'lesson-10-days-ago': { label: 'Did lesson 10 days ago', daysAgo: [10] },
  'lesson-today': { label: 'Did lesson today', daysAgo: [0] },
  'lesson-today-yesterday': { label: 'Did lesson today and yesterday', daysAgo: [1, 0] },
  'lesson-today-2-days-ago': { label: 'Did lesson today and 2 days ago', daysAgo: [2, 0] },
  'lesson-2-days-ago': { label: 'Did lesson 2 days ago', daysAgo: [2] },
  'lesson-3-days-ago': { label: 'Did lesson 3 days ago', daysAgo: [3] },
} satisfies Record<string, { label: string; daysAgo?: number[] }>;

export type HistoryScenario = keyof typeof historyScenarios;

/** Returns the reminders for a sample history, then restores the learner's own. */
export function planUnderHistory(key: HistoryScenario): Notification[] {
  const { daysAgo }: { label: string; daysAgo?: number[] } = historyScenarios[key];
  const state = { ...gState };
  const lists = secondaryStorage.obj;
  try {
    gState.notificationsDaysInactiveOverride = undefined;
    gState.notificationsIgnoreDidThingToday = undefined;
    if (daysAgo) makeUpHistory(daysAgo);
    return getNotificationsToSend(gState.appInstance?.getPastNotifications() ?? []);
  } finally {
    Object.assign(gState, state);
    secondaryStorage.obj = lists;
    clearActivitySinceLaunch();
  }
}

/** Returns the usual hour on that day, or now if that is still to come: the planner ignores future lessons. */
function getTimeOfLesson(daysAgo: number): Date {
  const time = getTimeOnDay(new Date(), -daysAgo, HOUR_OF_LESSONS);
  return new Date(Math.min(time.getTime(), Date.now()));
}

function makeUpHistory(daysAgo: number[]): void {
  const times = daysAgo.map(getTimeOfLesson);
  gState.statsObject = new Stats({
    lessonCompletionHistoriesById: {
      SCENARIO_LESSON: { completions: times.map((when) => ({ when, score0to1: 1 })) },
    },
    lessonEnterHistoriesById: { SCENARIO_LESSON: { dateArr: times } },
    daysUserVisitedApp: times.map((time) => getStartOfDay(time)),
  });
  gState.lastCompletedLesson = null;
  gState.lastCompletedRepCompletion = null;
  // The streak also uses this backup of active days
  secondaryStorage.obj = {};
  clearActivitySinceLaunch();
  calculateStreakStuff();
}
