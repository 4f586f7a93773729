import type { ConversationStep } from '@/state/content/ConversationStep';
import { gState } from '@/state/core/gState';

/** A step whose task can't be shown goes on without it. */
export function getIfTaskIsOpen(step: ConversationStep): boolean {
  return step.whetherTimeToShowTask() && Boolean(gState.activeTask);
}
