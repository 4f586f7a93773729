import { gState } from '@/state/core/gState';
import { addNotifyHook, type NotifyHook, removeNotifyHook } from '@/state/core/notify';
import { waitNMs } from '@/state/time/time';
import { putLearnerAside } from '../putLearnerAside';
import { answerTask } from './answerTask';
import { tryBottomButton, tryClickable } from './press';

const MS_RESULT_SHOWN = 50;
const MS_BETWEEN_STEPS = 1500;

let isLearnerAside = false;

/** For the console: does the open step of the lesson. What follows counts for nobody, until the map is shown again. */
export async function devAnswer(): Promise<void> {
  putLearnerAsideUntilHomePage();
  if (gState.activeTask) {
    await answerTask(gState.activeTask, true);
    await waitNMs(MS_RESULT_SHOWN);
  }
  if (!tryClickable('Button Continue')) tryBottomButton();
  console.log('gState.lessonFlowStepsAheadNumberEstimate', gState.lessonFlowStepsAheadNumberEstimate);
}

function putLearnerAsideUntilHomePage(): void {
  if (isLearnerAside) return;
  isLearnerAside = true;
  const bringLearnerBack = putLearnerAside();
  const hook: NotifyHook = (topic) => {
    if (topic !== 'Page was changed' || gState.activePage !== 'HomePage') return;
    removeNotifyHook(hook);
    isLearnerAside = false;
    bringLearnerBack();
  };
  addNotifyHook(hook);
}

async function answerWhile(getIfToGoOn: () => boolean): Promise<void> {
  while (gState.activePage === 'LessonPage' && getIfToGoOn()) {
    await devAnswer();
    await waitNMs(MS_BETWEEN_STEPS);
  }
}

/** Does the whole lesson. */
export const lessonBunnyWholeThing = () => answerWhile(() => true);

/** Leaves the last step of the lesson to the maker. */
export const lessonBunny = () => answerWhile(() => gState.lessonFlowStepsAheadNumberEstimate !== 1);
