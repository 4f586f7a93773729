import { onPressContinueIcon } from '@/lessonActions/onPressContinueIcon';
import { gState } from '@/state/core/gState';
import { Task_MultiMatch } from '@/state/tasks/Task_MultiMatch';
import { doThing, getThingOnScreen, type ThingMet } from './lessonSteps';

export interface Play {
  /** Whether the learner knows the answer to the n-th task, counted from 0. */
  getIfRight?: (taskIndex: number) => boolean;
  /** Happens while the learner looks at a step. */
  think?: () => void;
  /** Leaves the lesson after so many steps. */
  maxSteps?: number;
}

const STEPS_WITHOUT_END = 300;

/** Plays the entered lesson as a learner does, without its screen. Returns the steps in order. */
export function playLesson({
  getIfRight = () => true,
  think,
  maxSteps = STEPS_WITHOUT_END,
}: Play = {}): ThingMet[] {
  const met: ThingMet[] = [];
  let taskCount = 0;
  while (gState.activePage === 'LessonPage' && met.length < maxSteps) {
    const thing = getThingOnScreen();
    if (!thing) throw new Error(`${gState.activeLesson?.getId()} shows nothing`);
    met.push(thing);
    think?.();
    const isRight = thing.objectType !== 'Task' || getIfRight(taskCount++);
    const isToGoOn = doThing(thing, isRight);
    checkAnswer(thing, isRight);
    if (isToGoOn) onPressContinueIcon();
  }
  if (met.length >= STEPS_WITHOUT_END) throw new Error(`${gState.activeLesson?.getId()} never ends`);
  return met;
}

/** A matching game is always won in the end. */
function checkAnswer(thing: ThingMet, isRight: boolean): void {
  if (thing.objectType !== 'Task' || thing instanceof Task_MultiMatch) return;
  if (thing.answerIsCorrect() !== isRight) {
    throw new Error(`Has no ${isRight ? 'right' : 'wrong'} answer: ${thing.getId()}`);
  }
}
