import { gState } from '@/state/core/gState';
import { waitNMs } from '@/state/time/time';
import { answerTask } from './answerTask';
import { tryBottomButton, tryClickable } from './press';

const MS_RESULT_SHOWN = 50;
const MS_BETWEEN_STEPS = 1500;

/** Answers the open step of the developer's own lesson, from the console. */
export async function devAnswer(): Promise<void> {
  if (gState.activeTask) {
    await answerTask(gState.activeTask, true);
    await waitNMs(MS_RESULT_SHOWN);
  }
  if (!tryClickable('Button Continue')) tryBottomButton();
  console.log('gState.lessonFlowStepsAheadNumberEstimate', gState.lessonFlowStepsAheadNumberEstimate);
}

async function answerWhile(getIfToGoOn: () => boolean): Promise<void> {
  while (gState.activePage === 'LessonPage' && getIfToGoOn()) {
    await devAnswer();
    await waitNMs(MS_BETWEEN_STEPS);
  }
}

/** Does the whole lesson. */
export const lessonBunnyWholeThing = () => answerWhile(() => true);

/** Leaves the last step of the lesson to the developer. */
export const lessonBunny = () => answerWhile(() => gState.lessonFlowStepsAheadNumberEstimate !== 1);
