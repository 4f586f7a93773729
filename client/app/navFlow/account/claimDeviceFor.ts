import { leavePages } from '@/navFlow/goPage';
import { gState } from '@/state/core/gState';
import { storeOnDevice } from '@/state/progress/device/storeOnDevice';
import { getItem, removeItem } from '@/state/storage/keyValueStore';
import { setPermVars } from '@/state/storage/setPermVars';
import { LEARNER_KEY, removeUserFromDevice } from './removeUserFromDevice';
import { resetUserSpecificData } from './resetUserSpecificData';

/** Removes a former learner's data before a log-in. After an expired log-in, the same learner keeps it. */
export function claimDeviceFor(address: string | null): void {
  const { authToken, nameGivenInAuthFlow, emailGivenInAuthFlow, phoneNumberGivenInAuthFlow } = gState;
  const learner = (address ?? '').trim().toLowerCase();
  const formerLearner = getItem(LEARNER_KEY);
  // A learner with a token has only corrected the email address
  if (!authToken && formerLearner && formerLearner !== learner) {
    leavePages();
    removeUserFromDevice();
    resetUserSpecificData();
    gState.phoneNumberGivenInAuthFlow = phoneNumberGivenInAuthFlow;
    setPermVars({ nameGivenInAuthFlow, emailGivenInAuthFlow });
  }
  // Removed first, because a full device may fail to store the new learner, and must not name the former one
  removeItem(LEARNER_KEY);
  storeOnDevice(LEARNER_KEY, learner);
}
