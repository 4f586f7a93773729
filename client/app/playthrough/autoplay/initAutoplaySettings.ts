import { settings } from '@/state/core/settings';
import { setDivIdCopyMode } from '@/state/devUser/divIdCopyMode';
import { autoplayParams } from './autoplayParams';

/** Nothing is locked, nobody must log in, and nothing takes its time. Ends with the run (`sandboxLearner`). */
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
