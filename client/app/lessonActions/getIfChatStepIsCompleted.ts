import type { ChatStep } from '@/state/content/ChatStep';
import { gState } from '@/state/core/gState';

/** For a step with options: whether the learner has picked one. */
export function getIfChatStepIsCompleted(step: ChatStep): boolean {
  return Boolean(gState.activeLessonHistory?.getChatStepCompletion(step));
}
