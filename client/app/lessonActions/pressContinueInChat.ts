import { sendPlaceFinishedLesson } from '@/navFlow/sendPlaceFinishedLesson';
import { gState } from '@/state/core/gState';
import { alertMaybe } from '@/state/learnFlow/alertMaybe';
import { chooseChatLessonContent } from '@/state/learnFlow/dialogues/chooseChatLessonContent';
import { trackObj } from '@/state/logging/trackObj';
import { trans } from '@/texts/trans';
import { completeChatStep } from './completeChatStep';
import { getIfChatStepIsCompleted } from './getIfChatStepIsCompleted';

export function pressContinueInChat(): void {
  trackObj.IN('pressContinueInChat');
  moveOn();
  trackObj.OUT('pressContinueInChat');
}

function moveOn(): void {
  const step = gState.activeChatStep;
  if (gState.lessonWasJustFinished) {
    sendPlaceFinishedLesson();
    return;
  }
  if (step?.getOptions() && !getIfChatStepIsCompleted(step)) {
    alertMaybe(trans('Choose an option to go further'));
    return;
  }
  // The next step is still being delayed
  if (gState.chatStepIsNotFinished) return;
  if (step && !step.getOptions()) completeChatStep(step);
  chooseChatLessonContent();
}

globalThis.pressContinueInChat = pressContinueInChat;
