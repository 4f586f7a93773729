import { gState } from '@/state/core/gState';
import type { Task } from '@/state/tasks/Task';
import { getIfDrawn } from '../autoplay/autoplayParams';

interface HookOptions {
  /** So often the last task of the review is missed before it is answered. */
  stuckFinalWrongs: number;
  /** So often each suspect task is missed. */
  suspectTaskMinWrongs: number;
  /** How likely the other tasks are missed the first time. */
  mainLessonWrongRate: number;
}

const suspectTaskTypes = new Set<string>([
  'SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS',
  'SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS',
]);

/**
 * A learner who misses the same question again and again: once, the button to check the answer did nothing then. `hook`
 * says how to answer the task.
 */
export function createStuckCheckAnswerBugHook(options: HookOptions) {
  const { stuckFinalWrongs, suspectTaskMinWrongs, mainLessonWrongRate } = options;
  const wrongsByTask = new Map<Task, number>();
  let hasMetSuspect = false;
  let wrongsBeforeLast: number | undefined;

  function missLastTask(wrongAnswerCount: number): boolean {
    wrongsBeforeLast ??= wrongAnswerCount;
    if (wrongAnswerCount - wrongsBeforeLast < stuckFinalWrongs) return true;
    wrongsBeforeLast = undefined;
    return false;
  }

  function hook(task: Task): boolean | undefined {
    const flowState = gState.activeFlowState;
    if (!flowState) return undefined;
    const isSuspect = suspectTaskTypes.has(task.getTaskType());
    hasMetSuspect ||= isSuspect;
    const { flow, currentIndex, wrongAnswerCount } = flowState;
    const reviewIndex = flowState.getIndexReviewMistakes();
    const isInReview = reviewIndex >= 0 && currentIndex > reviewIndex;
    if (isInReview && currentIndex === flow.length - 1) return !missLastTask(wrongAnswerCount);
    wrongsBeforeLast = undefined;
    if (!isSuspect) return isInReview || (getIfDrawn(mainLessonWrongRate) ? false : undefined);
    const wrongs = wrongsByTask.get(task) ?? 0;
    if (wrongs >= suspectTaskMinWrongs) return true;
    wrongsByTask.set(task, wrongs + 1);
    return false;
  }

  return { hook, hasEncounteredSuspectTask: () => hasMetSuspect };
}
