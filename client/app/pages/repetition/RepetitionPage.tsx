import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { LoadingScreen } from '@/components/generic/LoadingScreen';
import { TopBar } from '@/components/topBar/TopBar';
import { goPreviousPage } from '@/navFlow/goPage';
import { PageSettings } from '@/navFlow/PageSettings';
import type { PageName } from '@/navFlow/pageNames';
import { logActivityLeave } from '@/state/analytics/trackActivity';
import { getIfWaitingForUserObjects } from '@/state/progress/getLUH';
import type { PracticeRequest } from '@/state/repetition/enterRepetition';
import { Page } from '../Page';
import { enterPractice } from './startPractice';

const repetitionPageSettings = new PageSettings({
  topBar: { showExitIcon: true },
  onLeaveForNewPage: (nextPage) => {
    if (nextPage !== 'FinishedRepetitionPage') logActivityLeave('Leaving page');
  },
});

/** Base class of practice pages. Starts a new session after a reload, or goes back if practice is locked. */
export abstract class RepetitionPage extends Page {
  protected abstract readonly usualPractice: PracticeRequest;
  protected abstract getIfPractising(): boolean;
  protected abstract practice(): ReactElement;
  private hasTriedToEnter = false;

  constructor(props: object, pageName: PageName) {
    super(props, pageName, repetitionPageSettings, 'User-objects loading status changed');
  }

  extraComponentDidMount(): void {
    this.enterMaybe();
  }

  componentDidUpdate(): void {
    this.enterMaybe();
  }

  /** Starts a session if none is active. Waits until the learner's progress has loaded. */
  private enterMaybe(): void {
    if (this.hasTriedToEnter || this.getIfPractising() || getIfWaitingForUserObjects()) return;
    this.hasTriedToEnter = true;
    enterPractice(this.usualPractice);
    if (this.getIfPractising()) this.forceUpdate();
    else goPreviousPage();
  }

  render(): ReactElement {
    if (this.getIfPractising() && !getIfWaitingForUserObjects()) return this.practice();
    return (
      <Div makeScreenSize backgroundColor="#FBFBFB">
        <TopBar />
        <LoadingScreen />
      </Div>
    );
  }
}
