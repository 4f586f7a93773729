import { notifications } from '@/platform/outside/notifications';
import { gState } from '@/state/core/gState';
import { getItem, setItem } from '@/state/storage/keyValueStore';
import { getFirstLessonEndOfLastActiveDay } from './getFirstLessonEndOfLastActiveDay';
import { queueReminderJob } from './reminderQueue';

const LOG_OUT_KEY = 'remindersEndedWithLogOut';

/** Cancels all reminders at the log-out, because they quote the former learner's progress. Never throws. */
export function stopReminders(): Promise<void> {
  return queueReminderJob(async () => {
    try {
      setItem(LOG_OUT_KEY, true);
      await notifications.cancelAll();
    } catch (error) {
      report('stopReminders', error);
    }
  });
}

/** Returns whether nobody has learned here since the log-out. Until then, no reminders are scheduled. */
export function getIfNobodyHasLearnedHere(): boolean {
  const isSomebodyHere =
    gState.authToken ||
    gState.appInstance?.getIfUserHasSaidYesToNotifications() ||
    getFirstLessonEndOfLastActiveDay();
  return !isSomebodyHere && Boolean(getItem(LOG_OUT_KEY));
}
