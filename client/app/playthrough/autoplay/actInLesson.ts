import { gState } from '@/state/core/gState';
import type { Task } from '@/state/tasks/Task';
import { waitNMs } from '@/state/time/time';
import { pickChatOption } from '../lessonSteps';
import type { Step } from './actOnCurrentState';
import { answerTask } from './answerTask';
import { autoplayParams, getIfDrawn } from './autoplayParams';
import { autoplayScenario } from './autoplayScenario';
import { describeClickables, goOn, tryClickable } from './press';
import { waitForSignsReadyToAnswer } from './waiters';

const pause = () => waitNMs(autoplayParams.stepMs);

/** Does one step of a lesson, a quiz or a matching game. */
export async function actInLesson(step: Step): Promise<boolean> {
  if (!step.plow) await playAround();
  if (step.slowAuto) await waitForSignsReadyToAnswer();
  const ratio = drawRatioOfRightAnswers(step);
  // Read after the pauses, which the lesson may have used to continue
  const { activeTask, activeConversationStep } = gState;
  if (activeTask) await doTask(activeTask, ratio, step);
  else if (getIfStepLeadsOn()) goOn(step);
  else if (gState.isInConversationLesson) {
    if (!activeConversationStep) report(`ecf82005c4${describeClickables()}`);
    else if (activeConversationStep.whetherSignHasBeenSeenByUser()) goOn(step);
  } else if (gState.isInChatLesson) chat(step);
  else report(`802cd6b2e9${describeClickables()}`);
  return true;
}

/** Presses buttons that aren't needed, as curious learners do. */
async function playAround(): Promise<void> {
  if (getIfDrawn(autoplayParams.probFlagIconClick) && tryClickable('Report a problem')) {
    await pause();
    tryClickable('Button Cancel');
    await pause();
  }
  if (getIfDrawn(autoplayParams.probSpeedClick) && tryClickable('Turtle speed control')) await pause();
}

/** Returns the probability of right answers: usually 1, sometimes less. */
function drawRatioOfRightAnswers({ plow }: Step): number {
  if (plow || !getIfDrawn(autoplayParams.probWrongAnswer) || getIfDrawn(0.75)) return 1;
  if (getIfDrawn(0.1)) return Math.random() * Math.random();
  return getIfDrawn(0.5) ? 0.6 + 0.4 * Math.random() : 0.8 + 0.2 * Math.random();
}

function getIfStepLeadsOn(): boolean {
  const { activeInstruction, activeLessonInfoScreen, activeFlowState, activeFullConvoVidUrl } = gState;
  return Boolean(activeInstruction || activeLessonInfoScreen || activeFlowState || activeFullConvoVidUrl);
}

async function doTask(task: Task, ratio: number, step: Step): Promise<void> {
  if (!task.answerHasBeenSubmitted()) {
    const isRight = autoplayScenario.decideAnswerCorrect?.(task) ?? getIfDrawn(ratio);
    await answerTask(task, isRight);
    await pause();
  }
  if (!tryClickable('Button Next question')) goOn(step);
  await pause();
}

function chat(step: Step): void {
  const { activeChatStep, lessonWasJustFinished, chatStepIsNotFinished } = gState;
  if (!activeChatStep && !lessonWasJustFinished) {
    report(`d68e5cd108${describeClickables()}`);
    return;
  }
  if (activeChatStep && pickChatOption(activeChatStep)) return;
  const options = activeChatStep?.getOptions();
  const isOpen = !lessonWasJustFinished && (chatStepIsNotFinished || options);
  if (!isOpen || options?.length === 1) goOn(step);
  else {
    const texts = JSON.stringify(options);
    report(
      `0505b278f9 | chatStepIsNotFinished=${chatStepIsNotFinished} | options=${texts}${describeClickables()}`,
    );
  }
}
