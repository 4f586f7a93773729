import { request } from '@/platform/outside/http';
import { isRecord } from '@/state/basics/isRecord';
import { gState } from '@/state/core/gState';
import { getServerRoot } from '@/state/core/serverRoot';
import { getIfSavingIsOff } from '@/state/progress/getIfSavingIsOff';
import type { Stats } from '@/state/progress/records/Stats';
import { rememberLogIn } from '@/state/progress/rememberLogIn';
import { getNumber, setItem } from '@/state/storage/keyValueStore';
import { labelOfFailedRequest } from './labelOfFailedRequest';

const MS_BETWEEN_UPLOADS = 86_400_000;
let wasAttempted = false;

/** Sends finished lessons and practice to the server's daily backup, once per launch and day. */
export async function sendStatsUserDaysBackupMaybe(): Promise<void> {
  const userIdentifier = gState.userId || gState.userEmail || gState.userPhoneNumber;
  if (getIfSavingIsOff() || wasAttempted || !gState.authToken || !gState.statsObject || !userIdentifier)
    return;
  wasAttempted = true;
  try {
    const key = `userDaysBackup_addDataFromStatsObj_lastCompletedAtMs__${userIdentifier}`;
    const latestUpload = getNumber(key);
    if (latestUpload && Math.abs(Date.now() - latestUpload) < MS_BETWEEN_UPLOADS) return;
    const logInHolds = rememberLogIn();
    const { success } = await addDataFromStatsObj_userDayObjServer();
    if (success && logInHolds()) setItem(key, Date.now());
  } catch (error) {
    report('sendStatsUserDaysBackupMaybe', error);
  }
}

export function countCompletions(stats: Stats): number {
  return stats.getLessonCompletionArr().length + stats.getRepSessionCompletions().length;
}

export async function addDataFromStatsObj_userDayObjServer(): Promise<{
  success: boolean;
  addedCount?: unknown;
}> {
  const { authToken, statsObject } = gState;
  if (!authToken || !statsObject) return { success: false };
  const url = `${getServerRoot()}/api/userDaysBackup/addDataFromStatsObj`;
  const {
    lessonCompletionHistoriesById,
    lessonEnterHistoriesById,
    repSessionCompletions,
    daysUserVisitedApp,
  } = statsObject;
  try {
    const reply = await request(url, {
      method: 'POST',
      headers: { 'x-auth': authToken },
      body: {
        statsObj: {
          lessonCompletionHistoriesById,
          lessonEnterHistoriesById,
          repSessionCompletions,
          daysUserVisitedApp,
        },
      },
    });
    // The log-in page of a public Wi-Fi answers too
    return isRecord(reply) ? { success: true, addedCount: reply.addedCount } : { success: false };
  } catch (error) {
    report(labelOfFailedRequest('addDataFromStatsObj_userDayObjServer', url, error), error);
    return { success: false };
  }
}
