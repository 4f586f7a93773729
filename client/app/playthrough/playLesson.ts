import { completeInstruction } from '@/lessonActions/completeInstruction';
import { completeLessonInfoScreen } from '@/lessonActions/completeLessonInfoScreen';
import { onPressCheckIcon } from '@/lessonActions/onPressCheckIcon';
import { onPressContinueIcon } from '@/lessonActions/onPressContinueIcon';
import { pickOptionInChat } from '@/lessonActions/pickOptionInChat';
import { pickOptionInConversation } from '@/lessonActions/pickOptionInConversation';
import { registerSignInConversationAsSeen } from '@/lessonActions/registerSignInConversationAsSeen';
import type { ChatStep } from '@/state/content/ChatStep';
import type { ConversationStep } from '@/state/content/ConversationStep';
import { gState } from '@/state/core/gState';
import type { LearnThing } from '@/state/learnFlow/types';
import { answerTask } from './answerTask';

export type ThingMet = LearnThing | ChatStep | ConversationStep;

export interface Play {
  /** Whether the learner knows the answer to the n-th task, counted from 0. */
  getIfRight?: (taskIndex: number) => boolean;
  /** Happens while the learner looks at a step. */
  think?: () => void;
  /** Leaves the lesson after so many steps. */
  maxSteps?: number;
}

const STEPS_WITHOUT_END = 300;

/** Goes through the entered lesson as a learner does, without its screen. Gives what was met, in order. */
export function playLesson({
  getIfRight = () => true,
  think,
  maxSteps = STEPS_WITHOUT_END,
}: Play = {}): ThingMet[] {
  const met: ThingMet[] = [];
  let taskCount = 0;
  while (gState.activePage === 'LessonPage' && met.length < maxSteps) {
    const thing = getThingOnScreen();
    met.push(thing);
    think?.();
    switch (thing.objectType) {
      case 'Task':
        answerTask(thing, getIfRight(taskCount++));
        if (!thing.answerHasBeenSubmitted()) onPressCheckIcon();
        break;
      case 'LanguageUnit':
        completeInstruction();
        gState.activeFlowState?.logInstructionCompletion(thing);
        break;
      case 'LessonInfoScreen':
        completeLessonInfoScreen();
        break;
      case 'ChatStep':
        if (pickChatOption(thing)) continue;
        break;
      case 'ConversationStep':
        registerSignInConversationAsSeen();
        if (thing.whetherTimeToShowOptions()) pickOptionInConversation(thing.getOptions()![0]!);
    }
    onPressContinueIcon();
  }
  if (met.length >= STEPS_WITHOUT_END) throw new Error(`${gState.activeLesson?.getId()} never ends`);
  return met;
}

function getThingOnScreen(): ThingMet {
  const { activeTask, activeInstruction, activeLessonInfoScreen, activeFlowScreen } = gState;
  const { activeChatStep, activeConversationStep, activeLesson } = gState;
  const thing =
    activeTask ??
    activeInstruction ??
    activeLessonInfoScreen ??
    activeFlowScreen ??
    activeChatStep ??
    activeConversationStep;
  if (!thing) throw new Error(`${activeLesson?.getId()} shows nothing`);
  return thing;
}

/** An option leads on by itself. */
function pickChatOption(step: ChatStep): boolean {
  const option = step.getOptions()?.find((candidate) => !candidate.getPageToOpen());
  if (!option || gState.activeLessonHistory?.whetherChatStepHasBeenCompleted(step)) return false;
  pickOptionInChat(option);
  return true;
}
