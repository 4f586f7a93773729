import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';

/**
 * Returns whether a bot is running, whose progress must reach neither the device nor the server. Read from the
 * settings, because a bot's log-out resets the state.
 */
export function getIfSavingIsOff(): boolean {
  return Boolean(settings.dontUpdateScreen || settings.isInFastTestMode || gState.isInFastTestMode);
}
