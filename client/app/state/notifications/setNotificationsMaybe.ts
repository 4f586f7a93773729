import { build } from '@/platform/device/build';
import { notifications } from '@/platform/outside/notifications';
import { gState } from '@/state/core/gState';
import { prodWrap } from '@/state/core/prodWrap';
import { saveStatsObjInABit } from '@/state/progress/saveStatsObj';
import { waitNMs } from '@/state/time/time';
import { checkNotificationPermission } from './checkNotificationPermission';
import { logCheckpoint } from './logCheckpoint';
import { setNotifications } from './setNotifications';

export type ReminderReason = 'USER-INIT' | 'USER-SAID-YES' | 'CHECKUP';

/** Delays before the next check, by the number of calls so far. */
const waitsMs = [10_000, 30_000, 60_000];
/** Shorter delays after a yes, because the learner may be changing the system's settings. */
const waitsAfterYesMs = [3_000, 10_000, 15_000, ...Array<number>(16).fill(30_000)];

let callCount = 0;
let isWaitingForPermission = false;

/** Checks the permission, and schedules reminders if allowed. Runs in the background. */
export async function setNotificationsMaybe(reason: ReminderReason): Promise<void> {
  callCount++;
  await prodWrap(async () => {
    if (!gState.appInstance) throw new Error('e3dc292e71');
    await checkNotificationPermission();
    if (reason === 'USER-SAID-YES' && !getIfAllowed()) {
      isWaitingForPermission = true;
      await checkNotificationPermission();
    }
    if (getIfAllowed()) {
      setNotifications();
      if (build.isAndroid) prodWrap(setNotificationPushToken_android, 'setNotificationPushToken_android');
    }
    saveStatsObjInABit();
    prodWrap(checkUp, '17c8f1dfa3');
  }, 'setNotificationsMaybe');
}

function getIfAllowed(): boolean {
  return Boolean(gState.appInstance?.getIfNotificationsArePresumedAllowed());
}

/** Checks again later, until reminders are scheduled. */
async function checkUp(): Promise<void> {
  const waitMs = (isWaitingForPermission ? waitsAfterYesMs : waitsMs)[callCount - 1];
  if (!waitMs) return;
  await waitNMs(waitMs);
  logCheckpoint('setNotificationsMaybe', `Budapest ${callCount}`);
  const { appInstance } = gState;
  if (!appInstance) throw new Error('f912f31ca2');
  if (appInstance.getFutureNotificationsCount()) return;
  if (getIfAllowed() || isWaitingForPermission) setNotificationsMaybe('CHECKUP');
}

/** Stores the device's push token. The token is a secret: never show or log it. */
async function setNotificationPushToken_android(): Promise<string | undefined> {
  const { appInstance } = gState;
  const token = await notifications.getPushToken();
  if (!token || !appInstance) return undefined;
  if (token !== appInstance.getPushToken()) appInstance.setPushToken(token);
  return token;
}
