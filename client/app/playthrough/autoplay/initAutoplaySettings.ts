import { settings } from '@/state/core/settings';
import { setDivIdCopyMode } from '@/state/devUser/divIdCopyMode';
import { autoplayParams } from './autoplayParams';

/** Opens all lessons, skips log-ins and shortens pauses. `sandboxLearner` restores the settings. */
export function initAutoplaySettings({ slowAuto = false }: { slowAuto?: boolean } = {}): void {
  const { timeBeforeSignSeen, timeWaitChatLessons, timeToFadeIn } = autoplayParams;
  Object.assign(settings, {
    moduleLockingIsActive: false,
    skipAuthRequests: true,
    timeBeforeSignSeen,
    timeWaitChatLessons,
    timeToFadeIn,
    ...(!slowAuto && { dontShowSignVideos: true }),
  });
  setDivIdCopyMode('OFF');
}
