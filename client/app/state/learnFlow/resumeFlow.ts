import type { LanguageUnit } from '@/state/content/LanguageUnit';
import type { LessonHistory } from '@/state/progress/records/LessonHistory';
import type { Task } from '@/state/tasks/Task';
import type { FlowStateLesson } from './FlowStateLesson';
import type { LearnThing } from './types';

type DoneThing = NonNullable<ReturnType<LessonHistory['getTaskResponsesAndInstructionCompletions']>>[number];

/**
 * Brings the new flow of a lesson to where the learner was when the app was closed. Until the lesson has been finished it
 * teaches the same signs in the same order, so what was done in it can be done once more; only the tasks may be others.
 */
export function resumeFlow(flowState: FlowStateLesson, history: LessonHistory): void {
  const doneThings = history.getTaskResponsesAndInstructionCompletions() ?? [];
  for (const done of doneThings) {
    const next = flowState.getFlow().slice(flowState.getCurrentIndex()).find(getIfCounted);
    if (!next) return;
    if (!getIfDone(next, done)) continue;
    // A sign counts as done as soon as it is shown. The last one is shown again.
    if (done.objectType === 'InstructionCompletion' && done === doneThings.at(-1)) return;
    while (flowState.getCurrentElement() !== next) flowState.setNextElement();
    if (next.objectType === 'LanguageUnit') flowState.logInstructionCompletion(next);
    else if (done.objectType === 'TaskResponse') flowState.logTaskAnswer(next, done);
    flowState.setNextElement();
  }
}

function getIfCounted(thing: LearnThing): thing is Task | LanguageUnit {
  return thing.objectType === 'Task' || thing.objectType === 'LanguageUnit';
}

function getIfDone(thing: Task | LanguageUnit, done: DoneThing): boolean {
  return done.objectType === 'InstructionCompletion'
    ? thing.getId() === done.getLanguageUnitId()
    : thing.objectType === 'Task';
}
