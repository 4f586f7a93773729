import { build } from '@/platform/device/build';
import { getIfTimeForNilaNotificationsPage_native } from './getIfTimeForNilaNotificationsPage_native';
import { userSaidNotNowToNotifications, userSaidYesToNotifications } from './reminderAnswers';
import { setNotifications } from './setNotifications';
import { setNotificationsMaybe } from './setNotificationsMaybe';

/** Browsers can't schedule reminders, so these globals stay undefined there. */
if (!build.isWeb) {
  Object.assign(globalThis, {
    getIfTimeForNilaNotificationsPage_native,
    setNotifications,
    setNotificationsMaybe,
    userSaidNotNowToNotifications,
    userSaidYesToNotifications,
  });
}
