import { gState } from '@/state/core/gState';
import { generateLessonPath_staticLesson } from './generateLessonPath_staticLesson';
import { generateNormalLessonPath } from './pathGeneration/generateNormalLessonPath';

/** Prepares what the active lesson shows. A lesson that was left in the middle goes on there. */
export function initLessonStateVars(): void {
  if (gState.isInNormalLesson) initNormalLessonStateVars();
  else if (gState.isInStaticLesson) initStaticLessonStateVars();
  else if (gState.isInChatLesson) initChatLessonStateVars();
}

export function initNormalLessonStateVars(): void {
  const lesson = gState.activeLesson;
  if (!lesson) throw new Error('59da2a5bf1');
  const flowState = lesson.getFlowState();
  if (flowState) {
    const isDone = flowState.getProgressPercentage() >= 100 || flowState.getStepsAheadNumberEstimate() <= 1;
    if (!isDone) return;
    lesson.setFlowState(undefined);
  }
  generateNormalLessonPath(lesson);
}

export function initStaticLessonStateVars(): void {
  const lesson = gState.activeLesson;
  if (!lesson) throw new Error('w0U6M8adw');
  const flowState = lesson.getFlowState();
  // A lesson with info screens ends below 100 percent: they are no counted steps.
  if (flowState && !flowState.getIfFinished() && flowState.getProgressPercentage() < 100) return;
  lesson.setFlowState(undefined);
  generateLessonPath_staticLesson(lesson);
}

/** A chat always begins with its first step. */
export function initChatLessonStateVars(): void {
  gState.activeChatSteps = (gState.activeLesson?.getChatFlow() ?? []).slice(0, 1);
}
