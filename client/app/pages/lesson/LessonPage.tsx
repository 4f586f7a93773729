import type { ReactElement, ReactNode } from 'react';
import { Button } from '@/components/generic/button/Button';
import { Div } from '@/components/generic/Div';
import { LoadingScreen } from '@/components/generic/LoadingScreen';
import { LearnContent } from '@/components/learnContent/LearnContent';
import { TopBar } from '@/components/topBar/TopBar';
import { enterLesson, enterLinkedLesson } from '@/navFlow/enterLesson';
import { build } from '@/platform/device/build';
import { abParams } from '@/state/core/abParams';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { getIfWaitingForUserObjects } from '@/state/progress/getLUH';
import { loadDevTools } from '../devAccess/loadDevTools';
import { Page } from '../Page';
import { lessonPageSettings } from './lessonPageSettings';
import { openOnboardingLessonPopup } from './openOnboardingLessonPopup';

/** The page of a lesson. Usually the lesson was entered before; a link only has its id. */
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

  /** Enters the lesson once the learner's progress is loaded, because it continues from there. */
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

/** Enters some lesson if a developer opens the page without an id. */
function enterDevLesson(): Promise<unknown> {
  if (!build.isDev && !settings.pageListKey && !settings.inCarousell) throw new Error('2591e36200');
  return loadDevTools().then(({ getDevLesson }) => enterLesson(getDevLesson()));
}

/** Shown instead of a lesson that can't be entered. The exit icon leaves the page. */
function LessonDidNotOpen({ onPressTryAgain }: { onPressTryAgain: () => void }): ReactElement {
  return (
    <Div makeScreenSize backgroundColor="#FBFBFB">
      <TopBar />
      <Div flexGrow putContentCenter>
        <Div sourceId="Illustration_Dog_Sad" widthCW={200} />
        <Div
          role="alert"
          textId="Oops! Something went wrong."
          fontSizeFS={22}
          marginTopCW={24}
          textAlignCenter
        />
      </Div>
      <Button textId="Try again" onPress={onPressTryAgain} setScreenBottomMargin />
    </Div>
  );
}
