import { afterInteractions } from '@/platform/device/afterInteractions';
import { gState } from '@/state/core/gState';
import { prodWrap } from '@/state/core/prodWrap';
import { trackObj } from '@/state/logging/trackObj';
import { chooseRepetitionContent } from '@/state/repetition/chooseRepetitionContent';
import { chooseFlowLessonContent } from './chooseFlowLessonContent';
import { chooseChatLessonContent } from './dialogues/chooseChatLessonContent';
import { chooseConversationLessonContent } from './dialogues/chooseConversationLessonContent';

export type ReasonToChoose = 'LESSON-ENTER' | 'ANSWERED-TASK' | 'DID-INSTRUCTION' | 'DID-INFO-SCREEEN';

const pagesWithoutLesson = ['ScreenTestingPage', 'DevContentPage'];

/**
 * Decides what to show next in a lesson or a practice session. Conversations and lessons with a flow continue only
 * when the learner leaves a step. Chats continue at once, and a quiz prepares its next task.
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
    prepareNextOfPractice();
  } else if (gState.isInChatLesson) {
    chooseChatLessonContent();
  } else if (gState.isInConversationLesson) {
    if (reason === 'LESSON-ENTER') chooseConversationLessonContent();
  } else if (!gState.isDoingSingleTaskRepetition && !pagesWithoutLesson.includes(gState.activePage)) {
    throw new Error('PWwCa6');
  }
}

/**
 * Waits until the learner sees whether the answer was right, because choosing among thousands of signs takes a
 * moment. If the learner continues earlier, `leaveActiveTask` chooses the next task.
 */
async function prepareNextOfPractice(): Promise<void> {
  const { activeTask } = gState;
  gState.nextThingToShow = null;
  await afterInteractions();
  if (gState.activeTask !== activeTask || gState.nextThingToShow) return;
  prodWrap(chooseRepetitionContent, 'prepareNextOfPractice');
}
