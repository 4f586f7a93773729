import type { ChatStep } from '@/state/content/ChatStep';
import { gState } from '@/state/core/gState';

/** What was said before, in this visit. */
export function getChatStepPrecedingChatStep(chatStep: ChatStep): ChatStep | undefined {
  const steps = gState.activeChatSteps ?? [];
  return steps[steps.indexOf(chatStep) - 1];
}

/** The element that the given one precedes. */
export function getPrecedingElement<Element>(
  elements: Iterable<Element> | null | undefined,
  element: Element,
): Element | undefined {
  const list = [...(elements ?? [])];
  const index = list.indexOf(element);
  return index < 0 ? undefined : list[index + 1];
}
