import { resetUserSpecificData } from '@/navFlow/account/resetUserSpecificData';
import { leavePages } from '@/navFlow/goPage';
import { startWithStoredUser } from '@/navFlow/start/initShared';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { storeEverything } from '@/state/progress/device/storeAtOnce';
import { runScheduledSavesNow } from '@/state/progress/scheduledSaves';
import { writeToMemoryOnly } from '@/state/storage/keyValueStore';
import { secondaryStorage } from '@/state/storage/secondaryStorage';

let runCount = 0;
let startAnew = async () => {};

/**
 * To be called before a bot does anything. From then on nothing is written to the device or sent. The
 * function that it gives starts the app anew, at home, with what the device holds: the learner as they were. Runs within a
 * run end with it.
 */
export function sandboxLearner(): () => Promise<void> {
  if (runCount === 0) startAnew = stopSaving();
  runCount++;
  return async () => {
    if (--runCount === 0) await startAnew();
  };
}

function stopSaving(): typeof startAnew {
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

/**
 * Until somebody reads the store again, there is nobody. The device stays the same one, and the developers have their
 * logs.
 */
export function forgetLearner(): void {
  const { appInstance, loggingLog, reportLog } = gState;
  const isInFastTestMode = Boolean(settings.isInFastTestMode);
  resetUserSpecificData();
  Object.assign(gState, { appInstance, loggingLog, reportLog, isInFastTestMode });
}
