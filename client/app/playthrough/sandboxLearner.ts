import { resetUserSpecificData } from '@/navFlow/account/resetUserSpecificData';
import { leavePages } from '@/navFlow/goPage';
import { startWithStoredUser } from '@/navFlow/start/initShared';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { storeEverything } from '@/state/progress/device/storeAtOnce';
import { runScheduledSavesNow } from '@/state/progress/scheduledSaves';
import { writeToMemoryOnly } from '@/state/storage/keyValueStore';
import { secondaryStorage } from '@/state/storage/secondaryStorage';

let sandboxCount = 0;
let restoreLearner = async () => {};

/**
 * Stops all writes to the device and the server. Call it before a bot runs. Returns the function that restores the
 * learner: it restarts the app on the map with what the device holds. With nested calls, the last one restores.
 */
export function sandboxLearner(): () => Promise<void> {
  if (sandboxCount === 0) restoreLearner = stopSaving();
  sandboxCount++;
  return async () => {
    if (--sandboxCount === 0) await restoreLearner();
  };
}

function stopSaving(): typeof restoreLearner {
  secondaryStorage.save();
  runScheduledSavesNow();
  if (gState.statsObject && !storeEverything()) {
    throw new Error('This device is full: what the learner did would be lost');
  }
  const settingsBefore = { ...settings };
  const writeToDeviceAgain = writeToMemoryOnly();
  settings.isInFastTestMode = true;
  gState.isInFastTestMode = true;
  return () => {
    for (const key of Object.keys(settings)) if (!(key in settingsBefore)) delete settings[key as never];
    Object.assign(settings, settingsBefore);
    leavePages();
    writeToDeviceAgain();
    forgetLearner();
    gState.onboardingStatus = null;
    // These callbacks would store which pages the bot saw
    secondaryStorage.onInitFunArr = [];
    return startWithStoredUser('HomePage');
  };
}

/** Clears the learner's data in `gState`, except the record of this device and the logs. */
export function forgetLearner(): void {
  const { appInstance, loggingLog, reportLog } = gState;
  const isInFastTestMode = Boolean(settings.isInFastTestMode);
  resetUserSpecificData();
  Object.assign(gState, { appInstance, loggingLog, reportLog, isInFastTestMode });
}
