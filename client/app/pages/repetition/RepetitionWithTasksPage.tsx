import type { ReactElement } from 'react';
import { LoadingScreen } from '@/components/generic/LoadingScreen';
import { LearnContent } from '@/components/learnContent/LearnContent';
import { goPreviousPage } from '@/navFlow/goPage';
import { gState } from '@/state/core/gState';
import { getIfWaitingForUserObjects } from '@/state/progress/getLUH';
import { Page } from '../Page';
import { repetitionPageSettings } from './repetitionPageSettings';

/** A quiz, or a matching game. */
export class RepetitionWithTasksPage extends Page {
  constructor(props: object) {
    super(props, 'RepetitionWithTasksPage', repetitionPageSettings, 'User-objects loading status changed');
  }

  extraComponentDidMount(): void {
    this.leaveMaybe();
  }

  componentDidUpdate(): void {
    this.leaveMaybe();
  }

  /** After a reload of the browser there is no practice to go on with. */
  private leaveMaybe(): void {
    if (!getIfWaitingForUserObjects() && !getIfPractising()) goPreviousPage();
  }

  render(): ReactElement {
    return <RepetitionWithTasksPageContent />;
  }
}

export function RepetitionWithTasksPageContent(): ReactElement {
  return getIfWaitingForUserObjects() || !getIfPractising() ? <LoadingScreen /> : <LearnContent />;
}

function getIfPractising(): boolean {
  const { isDoingTaskRepetition, isDoingSingleTaskRepetition, activeTask } = gState;
  return Boolean(activeTask) && (isDoingTaskRepetition || isDoingSingleTaskRepetition);
}
