import { leavePages } from '@/navFlow/goPage';
import { gState } from '@/state/core/gState';
import { storeOnDevice } from '@/state/progress/device/storeOnDevice';
import { getItem, removeItem } from '@/state/storage/keyValueStore';
import { setPermVars } from '@/state/storage/setPermVars';
import { LEARNER_KEY, removeUserFromDevice } from './removeUserFromDevice';
import { resetUserSpecificData } from './resetUserSpecificData';

/**
 * To be called before somebody logs in. What an expired log-in has left here is theirs if they are the same person, and
 * goes if they are another.
 */
export function giveDeviceTo(address: string | null): void {
  const { authToken, nameGivenInAuthFlow, emailGivenInAuthFlow, phoneNumberGivenInAuthFlow } = gState;
  const learner = (address ?? '').trim().toLowerCase();
  const formerLearner = getItem(LEARNER_KEY);
  // Who is logged in has only corrected their address
  if (!authToken && formerLearner && formerLearner !== learner) {
    leavePages();
    removeUserFromDevice();
    resetUserSpecificData();
    gState.phoneNumberGivenInAuthFlow = phoneNumberGivenInAuthFlow;
    setPermVars({ nameGivenInAuthFlow, emailGivenInAuthFlow });
  }
  // Where there is no room for it, nobody's is better than somebody else's
  removeItem(LEARNER_KEY);
  storeOnDevice(LEARNER_KEY, learner);
}
