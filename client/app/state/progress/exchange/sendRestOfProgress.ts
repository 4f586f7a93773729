import { gState } from '@/state/core/gState';
import { takeUnreadProgress } from '@/state/progress/device/fetchUserObjectsFromAsyncStorage';
import { cancelScheduledSave } from '@/state/progress/device/saveUserObjectsToAsyncStorageInABit';
import { removeProgress } from '@/state/progress/device/storedTexts';
import {
  getStorableObjectById,
  getStorableObjects,
  type StorableObject,
} from '@/state/progress/records/userObjects';
import { withoutContent } from '@/state/progress/records/withoutContent';
import { cancelScheduledSaves, runScheduledSavesNow } from '@/state/progress/scheduledSaves';
import { getIfHistoriesMustBeCompared, noteThatHistoriesMustBeCompared } from './historiesVersion';
import { removeStoredQueue } from './pushQueue';
import { refetchMaybe } from './refetchMaybe';
import { pushObjects } from './sendUpdatedObjectsToServer';
import { clearServerStats } from './statsOnServer';

/** For a log-out, while the log-in still holds. Never fails. */
export async function sendRestOfProgress(): Promise<void> {
  runScheduledSavesNow();
  // What was sent before, the server can have lost since: by going back to an older copy
  await refetchMaybe();
  const unsent = getUnsentProgress();
  if (unsent.length > 0 && gState.serverObjCallSucceeded) await pushObjects(unsent);
}

export function getUnsentProgress(): StorableObject[] {
  takeUnreadProgress();
  // Before the device and the server have been compared, nobody knows what the server lacks
  if (getIfHistoriesMustBeCompared()) return getStorableObjects();
  return Object.keys(gState.objectsToBePushedToServer)
    .map(getStorableObjectById)
    .filter((object) => object !== null);
}

/** The last step: no save is waiting then. */
export function removeProgressFromDevice(): void {
  cancelScheduledSaves();
  cancelScheduledSave();
  // Should the app end before all of it is removed, the next start is still logged in
  noteThatHistoriesMustBeCompared();
  clearServerStats();
  removeProgress();
  removeStoredQueue();
  withoutContent.clear();
}
