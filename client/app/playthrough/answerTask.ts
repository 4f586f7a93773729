import { normalizeGlossToken } from '@/state/content/glossRules';
import type { Task } from '@/state/tasks/Task';
import { Task_GlossHole } from '@/state/tasks/Task_GlossHole';
import { Task_MultiMatch } from '@/state/tasks/Task_MultiMatch';
import type { Task_Options } from '@/state/tasks/Task_Options';
import { Task_Spell } from '@/state/tasks/Task_Spell';
import { Task_YesOrNo } from '@/state/tasks/Task_YesOrNo';

/**
 * Presses what a learner presses to answer rightly or wrongly. The matching game always ends rightly; a wrong answer
 * there is a wrong pair on the way.
 */
export function answerTask(task: Task, isRight: boolean): void {
  if (task instanceof Task_MultiMatch) matchAll(task, isRight);
  else if (task instanceof Task_Spell) spell(task, isRight);
  else if (task instanceof Task_YesOrNo) {
    if (task.getIfAnswerIsNo() === isRight) task.clickNo();
    else task.clickYes();
  } else if (task instanceof Task_GlossHole || task.userCanOnlySelectOneOption()) pickOne(task, isRight);
  else pickSeveral(task, isRight);
  if (!task.answerCanBeSubmitted()) throw new Error(`Can't be answered: ${task.getId()}`);
  if (!(task instanceof Task_MultiMatch) && task.answerIsCorrect() !== isRight) {
    throw new Error(`Has no ${isRight ? 'right' : 'wrong'} answer: ${task.getId()}`);
  }
}

function pickOne(task: Task_Options | Task_GlossHole, isRight: boolean): void {
  for (const option of task.getOptions()) {
    option.click();
    if (task.answerIsCorrect() === isRight) return;
  }
}

function pickSeveral(task: Task_Options, isRight: boolean): void {
  if (!isRight) {
    task.getOptions()[0]!.click();
    if (task.answerIsCorrect()) task.getOptions()[1]!.click();
  } else if (task.isSequenceTask()) {
    putInOrder(task);
  } else {
    const answers = [task.getCustomQuestionAnswer()].flat();
    for (const option of task.getOptions()) if (answers.includes(option.getText())) option.click();
  }
}

/** Tries the buttons one after another, and takes back those that lead nowhere. */
function putInOrder(task: Task_Options): boolean {
  if (task.selectedOptions.size > 0 && task.answerIsCorrect()) return true;
  for (const option of task.getOptions()) {
    if (option.isSelected) continue;
    option.click();
    if (getIfOnTheWay(task) && putInOrder(task)) return true;
    option.click();
  }
  return false;
}

function getIfOnTheWay(task: Task_Options): boolean {
  const simplify = (text: string) =>
    text.split(' ').map(normalizeGlossToken).filter(Boolean).join(' ').toLowerCase();
  const lu = task.getMainLu();
  const goals = task.answerFormatIsSignSequence() ? [lu.getGloss() ?? ''] : lu.getTranslations();
  const soFar = simplify(task.getTextArrFromSelectedOptions().join(' '));
  return goals.some((goal) => simplify(goal).startsWith(soFar));
}

function spell(task: Task_Spell, isRight: boolean): void {
  const keys = task.getKeyRows().flat();
  const getFreeKey = (letter: string, isWanted: boolean) =>
    keys.find((key) => !key.getSegmentPlacement() && (key.getStr() === letter) === isWanted)!;
  for (const letter of task.correctAnswer) getFreeKey(letter, isRight).click();
}

function matchAll(task: Task_MultiMatch, isRight: boolean): void {
  if (!isRight) {
    const [first, second] = task.getVideoOptions();
    if (!first!.isSelected()) task.onVideoOptionClick(first!);
    task.onTextOptionClick(task.getTextOptions().find((option) => option.getLU() === second!.getLU())!);
  }
  while (!task.isTaskComplete()) {
    const video = task.getVideoOptions().find((option) => !option.isFinished())!;
    if (!video.isSelected()) task.onVideoOptionClick(video);
    const text = task
      .getTextOptions()
      .find((option) => !option.isFinished() && option.getLU() === video.getLU());
    task.onTextOptionClick(text!);
  }
}
