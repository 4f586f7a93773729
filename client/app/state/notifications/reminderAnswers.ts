import { gState } from '@/state/core/gState';
import { prodWrap } from '@/state/core/prodWrap';
import type { AppInstance } from '@/state/progress/records/AppInstance';
import { saveStatsObjInABit } from '@/state/progress/saveStatsObj';
import { setNotificationsMaybe } from './setNotificationsMaybe';

export function userSaidYesToNotifications(): void {
  prodWrap(() => {
    getAppInstance().userSaidYesToNotifications();
    saveStatsObjInABit();
    setNotificationsMaybe('USER-SAID-YES');
  }, 'userSaidYesToNotifications');
}

export function userSaidNotNowToNotifications(): void {
  prodWrap(() => {
    getAppInstance().userSaidNotNowToNotifications();
    saveStatsObjInABit();
  }, 'userSaidNotNowToNotifications');
}

function getAppInstance(): AppInstance {
  if (!gState.appInstance) throw new Error('811ac31cb1');
  return gState.appInstance;
}
