import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';

/**
 * While a bot is at work, nothing that it does may reach the learner: neither the device nor the server. A
 * log-out in its run resets the state, but not the settings.
 */
export function getIfSavingIsOff(): boolean {
  return Boolean(settings.dontUpdateScreen || settings.isInFastTestMode || gState.isInFastTestMode);
}
