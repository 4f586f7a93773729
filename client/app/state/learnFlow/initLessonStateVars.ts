import type { Lesson } from '@/state/content/Lesson';
import { gState } from '@/state/core/gState';
import type { FlowStateLesson } from './FlowStateLesson';
import { generateLessonPath_staticLesson } from './generateLessonPath_staticLesson';
import { generateNormalLessonPath } from './pathGeneration/generateNormalLessonPath';
import { resumeFlow } from './resumeFlow';

/** Prepares what the active lesson shows. A lesson that was left in the middle goes on there. */
export function initLessonStateVars(): void {
  if (gState.isInNormalLesson) initNormalLessonStateVars();
  else if (gState.isInStaticLesson) initStaticLessonStateVars();
  else if (gState.isInChatLesson) initChatLessonStateVars();
}

export function initNormalLessonStateVars(): void {
  const lesson = gState.activeLesson;
  if (!lesson) throw new Error('59da2a5bf1');
  initFlow(
    lesson,
    generateNormalLessonPath,
    (flowState) => flowState.getProgressPercentage() >= 100 || flowState.getStepsAheadNumberEstimate() <= 1,
  );
}

export function initStaticLessonStateVars(): void {
  const lesson = gState.activeLesson;
  if (!lesson) throw new Error('w0U6M8adw');
  initFlow(
    lesson,
    generateLessonPath_staticLesson,
    // A lesson with info screens ends below 100 percent: they are no counted steps.
    (flowState) => flowState.getIfFinished() || flowState.getProgressPercentage() >= 100,
  );
}

/** A lesson that is as good as done begins anew. */
function initFlow(
  lesson: Lesson,
  plan: (lesson: Lesson) => void,
  getIfDone: (flowState: FlowStateLesson) => boolean,
): void {
  if (!lesson.getFlowState()) {
    plan(lesson);
    if (lesson.getFlowState() && gState.activeLessonHistory) {
      resumeFlow(lesson.getFlowState()!, gState.activeLessonHistory);
    }
  }
  const flowState = lesson.getFlowState();
  if (!flowState || !getIfDone(flowState)) return;
  gState.lessonWasJustFinished = false;
  gState.activeLessonHistory?.userBeganAnew();
  lesson.setFlowState(undefined);
  plan(lesson);
}

/** A chat always begins with its first step. */
export function initChatLessonStateVars(): void {
  gState.activeChatSteps = (gState.activeLesson?.getChatFlow() ?? []).slice(0, 1);
}
