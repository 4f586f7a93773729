import type { ReactElement } from 'react';
import { build } from '@/platform/device/build';
import { showAlert } from '@/platform/touch/alert';
import { gState } from '@/state/core/gState';
import { redactSecrets } from '@/state/logging/redactSecrets';
import { setNotification } from '@/state/notifications/setNotification';
import { Notification } from '@/state/progress/records/Notification';
import { TestButtons } from './TestButtons';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

const notifyIn = (ms: number) => () => {
  const text = { type: 'TEST', header: 'Test-notification', subHeader: 'This is a test-notification' };
  setNotification(new Notification({ ...text, when: new Date(Date.now() + ms) }));
};

function getNotificationInfo(): string {
  const { appInstance } = gState;
  return redactSecrets(
    {
      'appInstance.permissionStatusIOS': appInstance?.permissionStatusIOS,
      'appInstance.ifNotificationsArePresumedAllowed': appInstance?.ifNotificationsArePresumedAllowed,
      'appInstance.lastNotificationPermissionCheck': appInstance?.lastNotificationPermissionCheck,
      'appInstance.timesUserSaidYesToNotifications': appInstance?.timesUserSaidYesToNotifications,
      'appInstance.timesUserSaidNotNowToNotifications': appInstance?.timesUserSaidNotNowToNotifications,
      'Future notifications': appInstance?.getFutureNotifications(),
      'Past notifications': appInstance?.getPastNotifications(),
    },
    2,
  );
}

const remindersOfPhones = {
  'Say yes to notifications': () => globalThis.userSaidYesToNotifications?.(),
  'Test-notification in 10 seconds': notifyIn(10 * SECOND),
  'Test-notification in 1 minute': notifyIn(MINUTE),
  'Test-notification in 5 minutes': notifyIn(5 * MINUTE),
  'Test-notification in 24 hours': notifyIn(24 * 60 * MINUTE),
};

const buttons = {
  ...(build.isWeb ? {} : remindersOfPhones),
  'See notification-info': () => showAlert(getNotificationInfo()),
};

export function NotificationTestButtons(): ReactElement {
  return <TestButtons buttons={buttons} />;
}
