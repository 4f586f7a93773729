import { build } from '@/platform/device/build';
import { getIfTimeForNilaNotificationsPage_native } from './getIfTimeForNilaNotificationsPage_native';
import { userSaidNotNowToNotifications, userSaidYesToNotifications } from './reminderAnswers';
import { setNotifications } from './setNotifications';
import { setNotificationsMaybe } from './setNotificationsMaybe';

/** Browsers remind nobody of anything. There, these entry points stay empty. */
if (!build.isWeb) {
  Object.assign(globalThis, {
    getIfTimeForNilaNotificationsPage_native,
    setNotifications,
    setNotificationsMaybe,
    userSaidNotNowToNotifications,
    userSaidYesToNotifications,
  });
}
