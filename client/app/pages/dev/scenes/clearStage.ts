import { forgetLearner } from '@/playthrough/putLearnerAside';
import { endTaskPreview } from '@/playthrough/sampleTasks/setupTaskDevState';
import { gState } from '@/state/core/gState';
import { initStatsObjIfNotAlreadyInited } from '@/state/progress/initStatsObjIfNotAlreadyInited';

/**
 * Nothing is left of the scene before: somebody without a log-in has just opened the app, who has learned what the maker
 * has. To be called while the learner is put aside, and no page is shown.
 */
export function clearStage(): void {
  endTaskPreview();
  Object.assign(globalThis, { pretendLoggedIn: undefined, pretendNotLoggedIn: undefined });
  // The device stays the same one, and the panel of the makers open
  const { appInstance, userEmail } = gState;
  forgetLearner();
  Object.assign(gState, {
    appInstance,
    userEmail,
    authCode: undefined,
    activeCollectionShareScreenOpen: false,
  });
  initStatsObjIfNotAlreadyInited();
}
