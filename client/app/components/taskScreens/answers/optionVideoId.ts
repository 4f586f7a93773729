import type { TaskOption } from '@/state/tasks/TaskOption';

/** The particular recording that the author of a task wants. He may also have written the id of the sign. */
export function getVideoIdOfOption(option: TaskOption): string | undefined {
  const id = option.getOriginalVideoIdOrLuId();
  return id?.endsWith(']') ? id : undefined;
}
