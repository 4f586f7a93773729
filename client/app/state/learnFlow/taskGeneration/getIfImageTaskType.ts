import type { TaskType } from '@/state/tasks/taskTypes';

/** The one generated type whose options are pictures of what they mean. */
export function getIfImageTaskType(taskType: TaskType): boolean {
  return taskType === 'SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS';
}
