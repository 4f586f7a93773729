import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { chooseRepetitionContent } from '@/state/repetition/chooseRepetitionContent';
import { chooseFlowLessonContent } from './chooseFlowLessonContent';

/** Continues after an answered task. */
export function leaveActiveTask(): void {
  if (gState.activePage === 'DevContentPage') {
    globalThis.runDevPageSetup?.();
  } else if (gState.activeLesson?.getFlowState()) {
    // A second press in the same moment finds the next step, which is not answered yet.
    if (gState.activeTask?.answerHasBeenSubmitted()) chooseFlowLessonContent('LEAVE-TASK');
  } else if (gState.isDoingSingleTaskRepetition) {
    gState.activeTask = null;
    sendPlaceFinishedRepetition!();
  } else if (gState.isDoingTaskRepetition) {
    goOnInQuiz();
  } else {
    if (!gState.isInConversationLesson) throw new Error('27961e6c70');
    gState.activeTask = null;
    gState.leftRecentlyAnsweredTaskInConversation = true;
    notify('Moved on from answered task in conversation');
  }
}

function goOnInQuiz(): void {
  const isDone = gState.activeRepSession && gState.activeRepSession.getPercentProgress() >= 100;
  // The learner continued before the next task was chosen
  if (!isDone && !gState.nextThingToShow) chooseRepetitionContent();
  gState.activeTask = null;
  if (isDone) sendPlaceFinishedRepetition!();
  else showPreparedThing('040743b1e2', 'e755fe4006');
}

/**
 * Shows the step that was prepared in chats and practice. Throws the codes if there is none, or one of another kind.
 */
export function showPreparedThing(codeOfNothing: string, codeOfOther: string): void {
  const thing = gState.nextThingToShow;
  if (!thing) throw new Error(codeOfNothing);
  if (thing.objectType === 'LanguageUnit') gState.activeInstruction = thing;
  else if (thing.objectType === 'Task') gState.activeTask = thing;
  else if (thing.objectType === 'LessonInfoScreen') gState.activeLessonInfoScreen = thing;
  else throw new Error(codeOfOther);
  globalThis.calculateSizeParams?.();
  notify('Changed task/instruction/info-screen');
}

globalThis.leaveActiveTask = leaveActiveTask;
