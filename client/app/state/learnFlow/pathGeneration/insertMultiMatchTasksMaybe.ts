import { generateStaticTask } from '@/state/learnFlow/handcraftedTasks/generateStaticTask';
import { getRandomIntBetween0AndN_lessonSeed } from '@/state/learnFlow/random/lessonSeededRandom';
import type { Task } from '@/state/tasks/Task';
import { addTasksFlow } from './addTasksFlow';
import type { EntryObj, LessonVarObj } from './LessonVarObj';
import { getIfAsksForMeaning } from './placeStaticTasksInEntryArr';

type SubType = 'lesson-signs' | 'past-lesson-signs' | 'lesson-signs-and-past-lesson-signs';

const mixed = 'lesson-signs-and-past-lesson-signs';
/** What to try when there are too few signs of the first kind. */
const subTypesToTry: Record<SubType, SubType[]> = {
  'lesson-signs': ['lesson-signs', mixed, 'past-lesson-signs'],
  'past-lesson-signs': ['past-lesson-signs', mixed, 'lesson-signs'],
  [mixed]: [mixed, 'past-lesson-signs'],
};

/** Of 1000 lessons, how many get a matching game. */
const LESSONS_WITH_GAME = 700;
const POSITIONS_TO_CHOOSE_FROM = 10;

/**
 * Fills empty positions with matching games. In most lessons, one more takes the place of a task in the later part. A
 * repetition loses no line of its stories to it: there, it comes between two of them.
 */
export function insertMultiMatchTasksMaybe(varObj: LessonVarObj): void {
  const emptyEntries = varObj.entryArr.filter((entry) => !entry.isInstruction && !entry.task);
  for (const entry of emptyEntries) {
    entry.task = buildGame(['past-lesson-signs', mixed], varObj);
    if (entry.task) entry.taskLine = 381;
  }
  const isToInsert = getRandomIntBetween0AndN_lessonSeed(999) < LESSONS_WITH_GAME;
  if (isToInsert) insertGame(varObj);
  if (!isToInsert && !emptyEntries.some((entry) => entry.task)) return;
  varObj.mainFlow = [];
  varObj.taskArrLast2Hard = [];
  varObj.taskArrLast2Normal = [];
  addTasksFlow(varObj);
}

function insertGame(varObj: LessonVarObj): void {
  const draw = getRandomIntBetween0AndN_lessonSeed(99);
  const subType = draw < 40 ? 'lesson-signs' : draw < 60 ? 'past-lesson-signs' : mixed;
  const game = buildGame(subTypesToTry[subType], varObj);
  const entry = game && findEntryForGame(varObj);
  if (!entry) return;
  if (varObj.lesson.getIfRepLesson()) entry.extraTasks = [entry.task!, ...(entry.extraTasks ?? [])];
  Object.assign(entry, { task: game, taskLine: 372 });
}

function buildGame(subTypes: SubType[], { lesson }: LessonVarObj): Task | undefined {
  for (const subType of subTypes) {
    try {
      return generateStaticTask({ taskType: 'MULTI_MATCH_SIGNS_WITH_TRANSLATIONS', subType }, lesson);
    } catch {
      // Too few signs of that kind
    }
  }
  return undefined;
}

/**
 * Where a story begins, or a task that may go: one that doesn't ask what a sentence says. Best a choice task about a sign
 * that many tasks are about. All signs of the game are taught by then.
 */
function findEntryForGame(varObj: LessonVarObj): EntryObj | undefined {
  const { lesson, entryArr, taskCountByLearnLuId, luId_replacementTask_nonHard: questions } = varObj;
  const last = Math.max(0, entryArr.length - 3);
  const lastTeaching = entryArr.findLastIndex(({ isInstruction }) => isInstruction);
  const candidates = entryArr
    .slice(Math.max(lastTeaching + 1, last - POSITIONS_TO_CHOOSE_FROM), last + 1)
    .filter(({ task }) => task)
    .filter(({ task, taskLu, learnLu }) =>
      lesson.getIfRepLesson() ? taskLu === learnLu : !questions[taskLu!.id] && !getIfAsksForMeaning(task!),
    );
  const getScore = ({ learnLu, task }: EntryObj) =>
    10 * (taskCountByLearnLuId[learnLu.id] ?? 0) + (/PICK_FROM|TEXT_OPTION/.test(task!.taskType) ? 100 : 0);
  const highest = Math.max(...candidates.map(getScore));
  return candidates.find((entry) => getScore(entry) === highest);
}
