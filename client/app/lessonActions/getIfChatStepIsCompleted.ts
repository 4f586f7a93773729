import type { ChatStep } from '@/state/content/ChatStep';
import { gState } from '@/state/core/gState';

/** Whether the learner has picked an option of the step. */
export function getIfChatStepIsCompleted(step: ChatStep): boolean {
  return Boolean(gState.activeLessonHistory?.getChatStepCompletion(step));
}
