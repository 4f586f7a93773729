import type { ReactNode } from 'react';
import { LoadingScreen } from '@/components/generic/LoadingScreen';
import { LearnContent } from '@/components/learnContent/LearnContent';
import { enterLesson, enterLinkedLesson } from '@/navFlow/enterLesson';
import { build } from '@/platform/device/build';
import { abParams } from '@/state/core/abParams';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { getIfWaitingForUserObjects } from '@/state/progress/getLUH';
import { loadDevTools } from '../devAccess/loadDevTools';
import { Page } from '../Page';
import { LessonDidNotOpen } from './LessonDidNotOpen';
import { lessonPageSettings } from './lessonPageSettings';
import { openOnboardingLessonPopup } from './openOnboardingLessonPopup';

/** Where the learner takes a lesson. As a rule it was entered before; a link only names it. */
export class LessonPage extends Page {
  private hasTriedToEnter = false;

  constructor(props: object) {
    super(props, 'LessonPage', lessonPageSettings, 'User-objects loading status changed');
    if (gState.isInOnboarding && abParams.onboarding.lessonPopup) openOnboardingLessonPopup();
  }

  extraComponentDidMount(): void {
    this.enterMaybe();
  }

  componentDidUpdate(): void {
    this.enterMaybe();
  }

  /** Not before it is known what the learner has done: the lesson goes on from there. */
  private enterMaybe(): void {
    if (gState.activeLesson || this.hasTriedToEnter || getIfWaitingForUserObjects()) return;
    this.enter();
  }

  private readonly enter = () => {
    this.hasTriedToEnter = true;
    if (gState.activePageParams?.lessonId) enterLinkedLesson();
    else enterDevLesson().then(() => this.forceUpdate());
    this.forceUpdate();
  };

  render(): ReactNode {
    if (getIfWaitingForUserObjects()) return <LoadingScreen />;
    if (gState.activeLesson) return <LearnContent />;
    return this.hasTriedToEnter ? <LessonDidNotOpen onPressTryAgain={this.enter} /> : <LoadingScreen />;
  }
}

/** Developers may open the page without saying which lesson they mean. */
function enterDevLesson(): Promise<unknown> {
  if (!build.isDev && !settings.pageListKey && !settings.inCarousell) throw new Error('2591e36200');
  return loadDevTools().then(({ getDevLesson }) => enterLesson(getDevLesson()));
}
