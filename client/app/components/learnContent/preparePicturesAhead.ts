import { preparePicturesOf } from '@/assets/preparePicturesOf';
import { taskLayoutParams } from '@/layout/learnScreen/taskLayoutParams';
import { gState } from '@/state/core/gState';

const STEPS_AHEAD = 4;

/** Prefetches the pictures of the character who asks questions, because browsers fetch pictures only when shown. */
export function preparePicturesAhead(): void {
  const flowState = gState.activeFlowState;
  if (!flowState) return;
  const from = flowState.getCurrentIndex();
  const isAskedSoon = flowState
    .getFlow()
    .slice(from, from + STEPS_AHEAD)
    .some((step) => step.objectType === 'Task' && step.taskType === 'SEE_OTTEL_QUESTION_PICK_1_TEXT_OPTION');
  if (!isAskedSoon) return;
  const { illustration } = taskLayoutParams.SEE_OTTEL_QUESTION_PICK_1_TEXT_OPTION;
  preparePicturesOf(Object.values(illustration));
}
