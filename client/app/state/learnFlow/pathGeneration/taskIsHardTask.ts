import type { Task } from '@/state/tasks/Task';

const hardTypes = new Set<string>([
  'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS',
  'SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS',
]);

/** Returns whether the task is a hard one, for the end of the lesson. Caches the result in the task. */
export function taskIsHardTask(task: Task): boolean {
  if (!task?.taskType) throw new Error('f1bf60186c');
  task.extraParams ??= {};
  task.extraParams.isHardTask ??= getIfTypeIsHard(task);
  return task.extraParams.isHardTask;
}

function getIfTypeIsHard(task: Task): boolean {
  if (task.taskType !== 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE') return hardTypes.has(task.taskType);
  return task.getOptionRows()!.length >= 2;
}
