import type { Task } from '@/state/tasks/Task';
import { getIndexOfFirstOfLast2, type LessonVarObj } from './LessonVarObj';

/** Creates the flow. Learners without mistakes get hard tasks at the last two positions, others normal ones. */
export function addTasksFlow(varObj: LessonVarObj): void {
  const { entryArr, mainFlow, taskArrLast2Hard, taskArrLast2Normal, issueArr, lesson } = varObj;
  const hashes = new Set<string>();
  const addToMainFlow = (task: Task) => {
    mainFlow.push(task);
    hashes.add(task.getHash());
  };
  for (const [index, entry] of entryArr.entries()) {
    const { task, hardTask, extraTasks = [], infoScreens = [] } = entry;
    if (!task) {
      issueArr.push(`No task for entry i ${index}`);
    } else if (index >= getIndexOfFirstOfLast2(varObj)) {
      if (!hardTask) {
        const text = 'addTasksFlow: last-2 entry has no hardTask, falling back to normal task';
        console.warn(text, lesson.id, index, task.getHash(), task);
      }
      taskArrLast2Hard.push(hardTask ?? task);
      taskArrLast2Normal.push(task);
    } else if (hashes.has(task.getHash())) {
      issueArr.push(`Task skipped since already added: ${task.getHash()}`);
    } else {
      for (const toAdd of [task, ...extraTasks]) addToMainFlow(toAdd);
      mainFlow.push(...infoScreens);
    }
  }
}
