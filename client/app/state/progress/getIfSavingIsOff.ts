import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';

/** While an automated player is at work, nothing that it does may reach the learner's progress. */
export function getIfSavingIsOff(): boolean {
  return Boolean(settings.dontUpdateScreen || gState.isInFastTestMode);
}
