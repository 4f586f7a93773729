import { getRandomPickFromArr_lessonSeed } from '@/state/learnFlow/random/lessonSeededRandom';
import type { Task } from '@/state/tasks/Task';
import type { TaskType } from '@/state/tasks/taskTypes';
import { type DescribedFilter, filterNotTo0WithFunArr } from '../filterNotToN';
import { instructionTaskType } from '../generateInstructionTask_simpleAlternative';
import type { EntryObj, LessonVarObj } from './LessonVarObj';
import { taskIsHardTask } from './taskIsHardTask';

/** Gives each position one of the handcrafted tasks about its unit, and a hard one for the end of the lesson. */
export function placeStaticTasksInEntryArr(varObj: LessonVarObj): void {
  for (const [index, entry] of varObj.entryArr.entries()) {
    if (!entry.staticTasks || !entry.taskLu) continue;
    const normalTasks = entry.staticTasks.filter((task) => !taskIsHardTask(task));
    const isLastChance = getNeedForMeaning(varObj.entryArr, index) >= 1;
    const preferredTasks = keepBest(
      filterStaticTasks(normalTasks, varObj, isLastChance),
      varObj.entryArr,
      index,
    );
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
function filterStaticTasks(tasks: Task[], varObj: LessonVarObj, isLastChanceForMeaning = false): Task[] {
  const pairsAdded = new Set([...varObj.tasksAdded].map(getPairOfClips));
  return filterNotTo0WithFunArr(tasks, [
    ['Not added yet', (task) => !varObj.tasksAdded.has(task)],
    ['Hash not added yet', (task) => !varObj.hashesTasksAdded.has(task.getHash())],
    ['No two clips a second time', (task) => !getPairOfClips(task) || !pairsAdded.has(getPairOfClips(task))],
    ['Asks for a meaning', (task) => isLastChanceForMeaning && getIfAsksForMeaning(task)],
    ...getFiltersByAnswerCount(varObj),
  ]).arr;
}

/** Who was asked for the one clip knows the other. */
function getPairOfClips(task: Task): string | undefined {
  if (task.taskType !== 'SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS') return undefined;
  return task
    .getLusOfSignsToPreload()
    .map(({ id }) => id)
    .sort()
    .join('|');
}

/**
 * What the author asks about a sentence. Else what it means, when that is due, and among the rest, for variety, types that
 * the path has least of. None comes three times in a row as long as there are others.
 */
function keepBest(tasks: Task[], entries: EntryObj[], index: number): Task[] {
  const questions = tasks.filter(getIfAuthorsQuestion);
  if (questions.length > 0) return questions;
  const typesBefore = entries.slice(0, index).flatMap(getTypes);
  const typesAfter = entries.slice(index + 1).flatMap(getTypes);
  const getIfThirdInARow = ({ taskType }: Task) =>
    [...typesBefore.slice(-2), taskType, ...typesAfter.slice(0, 2)].some(
      (_, first, types) =>
        first + 2 < types.length && types.slice(first, first + 3).every((type) => type === taskType),
    );
  // The previous type counts double
  const countBefore = ({ taskType }: Task) =>
    [...typesBefore, typesBefore.at(-1)].filter((type) => type === taskType).length;
  const needForMeaning = getNeedForMeaning(entries, index);
  const { arr } = filterNotTo0WithFunArr(tasks, [
    ['Not three of a kind in a row', (task) => !getIfThirdInARow(task)],
    ['Asks for a meaning, every other time', (task) => needForMeaning >= 0.5 && getIfAsksForMeaning(task)],
  ]);
  const lowest = Math.min(...arr.map(countBefore));
  return arr.filter((task) => countBefore(task) === lowest);
}

/** As far as they are known: that something will be taught there is. */
const getTypes = ({ isInstruction, task, extraTasks = [] }: EntryObj): (TaskType | undefined)[] => [
  isInstruction ? instructionTaskType : task?.taskType,
  ...extraTasks.map(({ taskType }) => taskType),
];

/**
 * At least every third sentence is to be understood from its clip alone. Tells how many of those to come have to be: from 1
 * on, all.
 */
function getNeedForMeaning(entries: EntryObj[], index: number): number {
  const sentences = entries.filter(({ taskLu }) => taskLu?.getIfSentence());
  const asked = entries.slice(0, index).filter(({ task }) => task && getIfAsksForMeaning(task));
  // The last two are hard ones, and what the author asks goes first
  const chances = entries
    .slice(index, -2)
    .filter((entry) => sentences.includes(entry) && !entry.staticTasks?.some(getIfAuthorsQuestion));
  return (Math.ceil(sentences.length / 3) - asked.length) / chances.length;
}

/** "What is being signed?", or a translation to build, of a sentence: there is nothing else to read. */
export function getIfAsksForMeaning(task: Task): boolean {
  if (task.taskType === 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS') return true;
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
