import { gState } from '@/state/core/gState';

/** Logs the task and its lesson, then throws. */
export function throwErrorWithInfo(message: string, info?: Record<string, unknown>): never {
  if (info) console.log(info);
  logLessonAndTaskInfo();
  throw new Error(message);
}

export function logLessonAndTaskInfo(): void {
  const { activeLesson, activeTask } = gState;
  const mainLu = activeTask?.getMainLu();
  const options = activeTask && 'getOptions' in activeTask ? activeTask.getOptions() : null;
  console.log({
    ...(activeLesson && { activeLesson: { id: activeLesson.getId(), title: activeLesson.getTitle() } }),
    activeTaskType: activeTask?.getTaskType(),
    ...(mainLu && { mainLu: { id: mainLu.getId(), gloss: mainLu.getGloss() } }),
    ...(options && {
      taskAlternatives: options.map((option) => {
        const lu = option.getLU();
        return lu ? { id: lu.getId(), gloss: lu.getGloss() } : { text: option.getText() };
      }),
    }),
  });
}
