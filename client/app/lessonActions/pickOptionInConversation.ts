import { trackLearnStepCompleted } from '@/state/analytics/trackLearnStepCompleted';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { chooseTaskForConversationStep } from '@/state/learnFlow/dialogues/chooseTaskForConversationStep';
import { trackObj } from '@/state/logging/trackObj';

export function pickOptionInConversation(lu: LanguageUnit): void {
  const conversationStep = gState.activeConversationStep;
  if (!conversationStep) throw new Error('5067eb1a4f');
  trackObj.IN('pickOptionInConversation');
  conversationStep.userPickedOption(lu);
  trackLearnStepCompleted({ learnStepType: 'completed_conversation_step', conversationStep });
  if (conversationStep.whetherTimeToShowTask()) chooseTaskForConversationStep();
  notify('User picked option in conversation');
  trackObj.OUT('pickOptionInConversation');
}

globalThis.pickOptionInConversation = pickOptionInConversation;
