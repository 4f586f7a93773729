import type { ConversationStep } from '@/state/content/ConversationStep';
import { gState } from '@/state/core/gState';

/**
 * An answered task stays until the learner goes on, so that they can see what was right. A step whose task can't be shown
 * goes on without it.
 */
export function getIfTaskIsOpen(step: ConversationStep): boolean {
  if (!gState.activeTask) return false;
  const isAnswered = step === gState.activeConversationStep && step.getIfTaskHasBeenAnswered();
  return isAnswered || step.whetherTimeToShowTask();
}
