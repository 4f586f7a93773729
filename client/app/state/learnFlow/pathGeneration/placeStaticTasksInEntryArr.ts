import { getRandomPickFromArr_lessonSeed } from '@/state/learnFlow/random/lessonSeededRandom';
import type { Task } from '@/state/tasks/Task';
import { type DescribedFilter, filterNotTo0WithFunArr } from '../filterNotToN';
import { instructionTaskType } from '../generateInstructionTask_simpleAlternative';
import type { EntryObj, LessonVarObj } from './LessonVarObj';
import { taskIsHardTask } from './taskIsHardTask';

/** Gives each position one of the handcrafted tasks about its unit, and a hard one for the end of the lesson. */
export function placeStaticTasksInEntryArr(varObj: LessonVarObj): void {
  for (const [index, entry] of varObj.entryArr.entries()) {
    if (!entry.staticTasks || !entry.taskLu) continue;
    const normalTasks = entry.staticTasks.filter((task) => !taskIsHardTask(task));
    const preferredTasks = keepBest(filterStaticTasks(normalTasks, varObj), varObj.entryArr.slice(0, index));
    const replacement = varObj.luId_replacementTask_nonHard[entry.taskLu.id];
    if (replacement) {
      entry.task = place(replacement, varObj);
      entry.taskLine = 967;
    } else if (preferredTasks.length > 0) {
      entry.task = place(getRandomPickFromArr_lessonSeed(preferredTasks), varObj);
      entry.taskLine = 704;
    }
    const hardTasks = filterStaticTasks(entry.staticTasks.filter(taskIsHardTask), varObj);
    if (hardTasks.length > 0) entry.hardTask = place(getRandomPickFromArr_lessonSeed(hardTasks), varObj);
  }
}

/** From then on, other tasks are preferred. */
export function place(task: Task, varObj: LessonVarObj): Task {
  task.extraParams.placementCount = (task.extraParams.placementCount ?? 0) + 1;
  varObj.tasksAdded.add(task);
  varObj.hashesTasksAdded.add(task.getHash());
  return task;
}

/** What the path does not have yet, and among that what the learner has answered least. */
function filterStaticTasks(tasks: Task[], varObj: LessonVarObj): Task[] {
  return filterNotTo0WithFunArr(tasks, [
    ['Not added yet', (task) => !varObj.tasksAdded.has(task)],
    ['Hash not added yet', (task) => !varObj.hashesTasksAdded.has(task.getHash())],
    ...getFiltersByAnswerCount(varObj),
  ]).arr;
}

/** The last two tasks and the game are chosen otherwise. */
const SENTENCES_ASKED_OTHERWISE = 4;

/**
 * What the author asks about a sentence. Else, for at least every third sentence, what it means. Else, for variety, types
 * that the path has least of; the previous one counts double.
 */
function keepBest(tasks: Task[], entriesBefore: EntryObj[]): Task[] {
  const questions = tasks.filter(getIfAuthorsQuestion);
  if (questions.length > 0) return questions;
  const tasksBefore = entriesBefore.flatMap(({ isInstruction, task }) => (!isInstruction && task) || []);
  const sentenceCount = tasksBefore.filter((task) => task.getMainLu().getIfSentence()).length;
  const isMeaningDue =
    3 * tasksBefore.filter(getIfAsksForMeaning).length < sentenceCount + SENTENCES_ASKED_OTHERWISE;
  const meanings = tasks.filter(getIfAsksForMeaning);
  if (isMeaningDue && meanings.length > 0) return meanings;
  const typesBefore = entriesBefore.map(({ isInstruction, task }) =>
    isInstruction ? instructionTaskType : task?.taskType,
  );
  typesBefore.push(typesBefore.at(-1));
  const countBefore = ({ taskType }: Task) => typesBefore.filter((type) => type === taskType).length;
  const lowest = Math.min(...tasks.map(countBefore));
  return tasks.filter((task) => countBefore(task) === lowest);
}

/** "What is being signed?" of a sentence: there is nothing to read but the answers. */
export function getIfAsksForMeaning(task: Task): boolean {
  const isQuestion = task.taskType === 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION';
  return isQuestion && task.getMainLu().getIfSentence() && !getIfAuthorsQuestion(task);
}

/** "Who is Deaf?" in place of "What is being signed?" */
export function getIfAuthorsQuestion(task: Task): boolean {
  const answer = 'customQuestionAnswer' in task && task.customQuestionAnswer;
  return Boolean(answer) && answer !== task.getMainLu().getTranslation();
}

export function getFiltersByAnswerCount(varObj: LessonVarObj): DescribedFilter<Task>[] {
  const { answerCountStatics_highestCount: highest = 0, answerCountStatics_lowestCount: lowest } = varObj;
  return [
    ['Answered non-max amount of times', ({ extraParams }) => (extraParams.answerCount ?? 0) < highest],
    ['Answered min amount of times', ({ extraParams }) => extraParams.answerCount === lowest],
  ];
}
