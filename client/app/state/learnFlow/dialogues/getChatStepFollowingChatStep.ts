import type { ChatStep } from '@/state/content/ChatStep';
import { gState } from '@/state/core/gState';
import type { ChatStepCompletion } from '@/state/progress/records/ChatStepCompletion';

/** Returns undefined when the chat is over. Skips steps for other platforms. */
export function getChatStepFollowingChatStep(
  chatStep: ChatStep,
  completion: ChatStepCompletion | undefined,
): ChatStep | undefined {
  const id = chatStep.getOptions()
    ? completion?.getIdOfNextChatStep()
    : chatStep.getIdOfChatStepThisLeadsTo();
  if (!id) return undefined;
  const flow = gState.activeLesson?.getChatFlow() ?? [];
  const index = flow.findIndex((step) => step.getId() === id);
  if (index < 0) throw new Error(`getChatStep(), ${id}, ${typeof id}, getChatStepFollowingChatStep`);
  return flow.slice(index).find((step) => step.getIfAvailableOnPlatform());
}
