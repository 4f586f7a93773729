import { afterInteractions } from '@/platform/device/afterInteractions';
import { build } from '@/platform/device/build';
import { notifications } from '@/platform/outside/notifications';
import { gState } from '@/state/core/gState';
import { logToLogPage } from '@/state/core/logToLogPage';
import { getIfSavingIsOff } from '@/state/progress/getIfSavingIsOff';
import { registerUserAsVisitingTodayIfNotAlreadyDone } from '@/state/progress/registerUserAsVisitingTodayIfNotAlreadyDone';
import { saveStatsObjInABit } from '@/state/progress/saveStatsObj';
import { getNotificationsToSend } from './getNotificationsToSend';
import { queueReminderJob } from './reminderQueue';
import { setNotification } from './setNotification';
import { getIfNobodyHasLearnedHere } from './stopReminders';

/** Plans all reminders again and replaces those on the device. Runs in the background and never throws. */
export function setNotifications(): Promise<void> {
  return queueReminderJob(async () => {
    try {
      // A page is opening, and renders first
      await afterInteractions();
      await renewReminders();
    } catch (error) {
      log('error', String(error));
      report('setNotifications', error);
    }
  });
}

async function renewReminders(): Promise<void> {
  const { statsObject, appInstance } = gState;
  if (build.isWeb) throw new Error('2f4a836930');
  if (!statsObject) throw new Error('bda75eb7f0');
  registerUserAsVisitingTodayIfNotAlreadyDone();
  if (!appInstance) throw new Error('75dfce57db');
  if (!appInstance.getIfNotificationsArePresumedAllowed()) {
    log('skipped', 'Notifications not presumed allowed');
    return;
  }
  if (getIfSavingIsOff()) {
    log('skipped', 'A bot is at work');
    return;
  }
  if (getIfNobodyHasLearnedHere()) {
    log('skipped', 'Nobody has learned here since the log-out');
    return;
  }

  const plan = getNotificationsToSend(appInstance.getPastNotifications());
  log('start', `Scheduling ${plan.length} notifications`, { count: plan.length });
  try {
    await notifications.cancelAll();
  } catch (error) {
    report('e7512458d3', error);
  }
  let successCount = 0;
  for (const notification of plan) {
    const { success } = await setNotification(notification);
    if (success) successCount++;
  }
  const total = plan.length;
  log('done', `Scheduled ${successCount} of ${total} notifications`, { successCount, total });
  statsObject.setFutureNotifications(plan);
  appInstance.setFutureNotifications(plan);
  saveStatsObjInABit();
}

function log(stage: string, comment: string, params: Record<string, unknown> = {}): void {
  logToLogPage({
    categoryLevels: ['Notifications', 'scheduling', stage],
    comment,
    params: { ...params, page: gState.activePage },
  });
}
