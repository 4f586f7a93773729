import { getRandomShuffle_lessonSeed } from '@/state/learnFlow/random/lessonSeededRandom';
import { taskTypeIds, taskTypes } from '@/state/tasks/taskTypes';
import type { LessonVarObj } from './LessonVarObj';

// What developers compare the path with. Only `taskCountByLearnLuId` also steers it.

export function initKeyedObjects(varObj: LessonVarObj): void {
  for (const lu of varObj.learnLUs) {
    varObj.plannedTaskCountByLuId[lu.id] = 0;
    varObj.taskCountByLearnLuId[lu.id] = 0;
    varObj.taskCountByTaskLuId[lu.id] = 0;
  }
  for (const lu of varObj.fragmentSet) varObj.taskCountByTaskLuId[lu.id] = 0;
}

/** Deals the positions that are not needed for teaching among what is taught. */
export function initPlannedTaskCountByLuId(varObj: LessonVarObj): void {
  const { learnLUs, lengthTarget, plannedTaskCountByLuId } = varObj;
  const extraCount = learnLUs.length > 0 ? lengthTarget - learnLUs.length : 0;
  // Uses up numbers of the lesson's seed, so later choices depend on it.
  getRandomShuffle_lessonSeed(learnLUs);
  for (let dealt = 0; dealt < extraCount; dealt++)
    plannedTaskCountByLuId[learnLUs[dealt % learnLUs.length]!.id]!++;
}

export function initDesiredCountsByTaskType(varObj: LessonVarObj): void {
  for (const id of taskTypeIds) {
    const { desiredFrequency, desiredFrequencySignTasks, desiredFrequencySentenceTasks } = taskTypes[id];
    if (desiredFrequency) varObj.desiredCount_taskTypes[id] = desiredFrequency * varObj.lusAny.size;
    if (desiredFrequencySignTasks) {
      varObj.desiredCount_wordTaskTypes[id] = desiredFrequencySignTasks * varObj.luSigns.size;
    }
    if (desiredFrequencySentenceTasks) {
      varObj.desiredCount_sentenceTaskTypes[id] = desiredFrequencySentenceTasks * varObj.luSentences.size;
    }
  }
}

export function initLUsAllowedByTaskType(varObj: LessonVarObj): void {
  for (const id of taskTypeIds) {
    const allowed = [...varObj.lusAny].filter((lu) => taskTypes[id].getifAllowed(lu));
    varObj.lusAllowedByTaskType[id] = new Set(allowed);
  }
}
