import type { ReactElement } from 'react';
import { LearnContent } from '@/components/learnContent/LearnContent';
import { gState } from '@/state/core/gState';
import { registerFinishRepSession } from '@/state/repetition/registerFinishRepSession';
import { RepetitionPage } from './RepetitionPage';

/** A quiz, or a matching game. */
export class RepetitionWithTasksPage extends RepetitionPage {
  protected readonly usualPractice = { isTaskRepetition: true };

  constructor(props: object) {
    super(props, 'RepetitionWithTasksPage');
  }

  /** Who leaves right after the last pair has finished the game, but is not called back to be praised. */
  extraComponentWillUnmount(): void {
    const game = gState.activeRepSession?.getSingleTask();
    if (!game?.answerHasBeenSubmitted()) return;
    gState.activeTask = null;
    registerFinishRepSession();
  }

  protected getIfPractising(): boolean {
    const { isDoingTaskRepetition, isDoingSingleTaskRepetition, activeTask } = gState;
    return Boolean(activeTask) && (isDoingTaskRepetition || isDoingSingleTaskRepetition);
  }

  protected practice(): ReactElement {
    return <LearnContent />;
  }
}
