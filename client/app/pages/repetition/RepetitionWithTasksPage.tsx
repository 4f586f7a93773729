import type { ReactElement } from 'react';
import { LearnContent } from '@/components/learnContent/LearnContent';
import { gState } from '@/state/core/gState';
import { RepetitionPage } from './RepetitionPage';

/** A quiz, or a matching game. */
export class RepetitionWithTasksPage extends RepetitionPage {
  protected readonly usualPractice = { isTaskRepetition: true };

  constructor(props: object) {
    super(props, 'RepetitionWithTasksPage');
  }

  /** Prevents that a finished game opens its result page after the learner has left. */
  extraComponentWillUnmount(): void {
    if (gState.activeRepSession?.getSingleTask()?.answerHasBeenSubmitted()) gState.activeTask = null;
  }

  protected getIfPractising(): boolean {
    const { isDoingTaskRepetition, isDoingSingleTaskRepetition, activeTask } = gState;
    return Boolean(activeTask) && (isDoingTaskRepetition || isDoingSingleTaskRepetition);
  }

  protected practice(): ReactElement {
    return <LearnContent />;
  }
}
