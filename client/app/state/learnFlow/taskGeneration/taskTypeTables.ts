import { mapTaskTypes, type TaskType, taskTypeIds, taskTypes } from '@/state/tasks/taskTypes';

export function getTaskTypes(): TaskType[] {
  return [...taskTypeIds];
}

/** The share that each type should have among all tasks. */
export const desiredFrequencyByTaskType = mapTaskTypes((id) => taskTypes[id].getDesiredFrequency() ?? 0);

/** Whether luck alone hardly gives the right answer. */
export const taskTypesWhetherHardToGuess = mapTaskTypes((id) => taskTypes[id].getIfHardToGuess());

globalThis.taskTypesWhetherHardToGuess = taskTypesWhetherHardToGuess;
