import { request } from '@/platform/outside/http';
import { gState } from '@/state/core/gState';
import { getServerRoot } from '@/state/core/serverRoot';
import { getIfSavingIsOff } from '@/state/progress/getIfSavingIsOff';
import { getPostHogDeviceId } from './postHogDeviceId';

/** Reports an extended streak to the server, in the background. */
export async function trackStreakExtendedServer(): Promise<void> {
  if (getIfSavingIsOff()) return;
  const { activeLearningActivity, streakCount, authToken } = gState;
  if (!activeLearningActivity) {
    console.warn('trackStreakExtendedServer: no activity context in gState');
    return;
  }
  if (typeof streakCount !== 'number') {
    console.warn('trackStreakExtendedServer: invalid streak count');
    return;
  }
  try {
    await request(`${getServerRoot()}/api/trackStreakExtended`, {
      method: 'POST',
      headers: authToken ? { 'x-auth': authToken } : undefined,
      body: {
        currentStreakLength: streakCount,
        activityContext: activeLearningActivity,
        deviceId: getPostHogDeviceId() ?? undefined,
      },
    });
  } catch {
    console.warn('trackStreakExtendedServer: fetch failed');
  }
}
