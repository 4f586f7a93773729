import { endTaskPreview } from '@/playthrough/sampleTasks/setupTaskDevState';
import { forgetLearner } from '@/playthrough/sandboxLearner';
import { gState } from '@/state/core/gState';
import { clearLearnStateForDev } from '@/state/learnFlow/resetLessonAndRepetitionVars';
import { initStatsObjIfNotAlreadyInited } from '@/state/progress/initStatsObjIfNotAlreadyInited';

/**
 * Nothing is left of the scene before: somebody without a log-in has just opened the app, who knows the signs that the
 * developer knows. To be called while the learner is put aside, and no page is shown.
 */
export function clearStage(): void {
  endTaskPreview();
  Object.assign(globalThis, { pretendLoggedIn: undefined, pretendNotLoggedIn: undefined });
  const { userEmail } = gState;
  forgetLearner();
  // The developers' panel needs the email address
  Object.assign(gState, { userEmail, authCode: undefined, activeCollectionShareScreenOpen: false });
  initStatsObjIfNotAlreadyInited();
  clearLearnStateForDev();
}
