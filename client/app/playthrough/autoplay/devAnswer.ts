import { gState } from '@/state/core/gState';
import { waitNMs } from '@/state/time/time';
import { answerTask } from './answerTask';
import { tryBottomButton, tryClickable } from './press';

const MS_RESULT_SHOWN = 50;
const MS_BETWEEN_STEPS = 1500;

/** Completes the current step of the developer's lesson. For the console. */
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

/** Completes the whole lesson. */
export const lessonBunnyWholeThing = () => answerWhile(() => true);

/** Completes the lesson except its last step. */
export const lessonBunny = () => answerWhile(() => gState.lessonFlowStepsAheadNumberEstimate !== 1);
