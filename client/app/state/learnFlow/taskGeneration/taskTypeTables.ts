import { type TaskType, taskTypeIds, taskTypes } from '@/state/tasks/taskTypes';

function mapTypes<Value>(getValue: (taskType: TaskType) => Value): Record<TaskType, Value> {
  return Object.fromEntries(taskTypeIds.map((id) => [id, getValue(id)])) as Record<TaskType, Value>;
}

export function getTaskTypes(): TaskType[] {
  return [...taskTypeIds];
}

/** The share that each type should have among all tasks. */
export const desiredFrequencyByTaskType = mapTypes((id) => taskTypes[id].getDesiredFrequency() ?? 0);

/** Whether luck alone hardly gives the right answer. */
export const taskTypesWhetherHardToGuess = mapTypes((id) => taskTypes[id].getIfHardToGuess());

export function whetherTypeIsHardToGuess(taskType: TaskType): boolean | undefined {
  return taskTypesWhetherHardToGuess[taskType];
}

globalThis.taskTypesWhetherHardToGuess = taskTypesWhetherHardToGuess;
