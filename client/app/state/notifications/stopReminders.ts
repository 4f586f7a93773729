import { notifications } from '@/platform/outside/notifications';
import { gState } from '@/state/core/gState';
import { getItem, setItem } from '@/state/storage/keyValueStore';
import { getFirstLessonEndOfLastActiveDay } from './getFirstLessonEndOfLastActiveDay';
import { doAfterOtherReminderWork } from './reminderQueue';

const LOG_OUT_KEY = 'remindersEndedWithLogOut';

/** For the log-out: nobody is reminded of what somebody else has learned. Never fails. */
export function stopReminders(): Promise<void> {
  return doAfterOtherReminderWork(async () => {
    try {
      setItem(LOG_OUT_KEY, true);
      await notifications.cancelAll();
    } catch (error) {
      report('stopReminders', error);
    }
  });
}

/** After a log-out the device stays quiet until somebody learns on it again. */
export function getIfNobodyLearnsHere(): boolean {
  const isSomebodyHere =
    gState.authToken ||
    gState.appInstance?.getIfUserHasSaidYesToNotifications() ||
    getFirstLessonEndOfLastActiveDay();
  return !isSomebodyHere && Boolean(getItem(LOG_OUT_KEY));
}
