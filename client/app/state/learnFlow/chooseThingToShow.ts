import { gState } from '@/state/core/gState';
import { trackObj } from '@/state/logging/trackObj';
import { chooseFlowLessonContent } from './chooseFlowLessonContent';
import { chooseChatLessonContent } from './dialogues/chooseChatLessonContent';
import { chooseConversationLessonContent } from './dialogues/chooseConversationLessonContent';

export type ReasonToChoose = 'LESSON-ENTER' | 'ANSWERED-TASK' | 'DID-INSTRUCTION' | 'DID-INFO-SCREEEN';

const pagesWithoutLesson = ['ScreenTestingPage', 'DevContentPage'];

/**
 * Decides what a lesson or a practice session shows after something was done. Lessons with a flow and conversations go
 * on only when the learner leaves a step; practice and chats prepare the next thing at once.
 */
export function chooseThingToShow(reason: ReasonToChoose): void {
  trackObj.IN('chooseThingToShow');
  trackObj.KEY(reason);
  choose(reason);
  trackObj.OUT('chooseThingToShow');
}

function choose(reason: ReasonToChoose): void {
  if (gState.activeLesson?.getFlowState() || gState.activeFlowState) {
    if (reason === 'LESSON-ENTER') chooseFlowLessonContent(reason);
  } else if (gState.isDoingTaskRepetition || gState.isDoingFlashcardRepetition) {
    globalThis.chooseRepetitionContent?.();
  } else if (gState.isInChatLesson) {
    chooseChatLessonContent();
  } else if (gState.isInConversationLesson) {
    if (reason === 'LESSON-ENTER') chooseConversationLessonContent();
  } else if (!gState.isDoingSingleTaskRepetition && !pagesWithoutLesson.includes(gState.activePage)) {
    throw new Error('PWwCa6');
  }
}
