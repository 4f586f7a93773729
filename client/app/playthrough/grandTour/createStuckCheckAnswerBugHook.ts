import { gState } from '@/state/core/gState';
import type { Task } from '@/state/tasks/Task';
import { getIfDrawn } from '../autoplay/autoplayParams';

interface HookOptions {
  /** Number of wrong answers to the last task of the review. */
  stuckFinalWrongs: number;
  /** Number of wrong answers to each suspect task. */
  suspectTaskMinWrongs: number;
  /** Probability of a wrong answer to other tasks. */
  mainLessonWrongRate: number;
}

const suspectTaskTypes = new Set<string>([
  'SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS',
  'SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS',
]);

/**
 * Regression test for a "Check answer" button that stopped working after repeated wrong answers. `hook` decides whether
 * to answer a task rightly.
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
