import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { LoadingScreen } from '@/components/generic/LoadingScreen';
import { goPage } from '@/navFlow/goPage';
import { PageSettings } from '@/navFlow/PageSettings';
import { curriculumGoThrough } from '@/playthrough/goThrough/curriculumGoThrough';
import { staticTasksGoThrough } from '@/playthrough/goThrough/staticTasksGoThrough';
import { sandboxLearner } from '@/playthrough/sandboxLearner';
import { getIfWaitingForUserObjects } from '@/state/progress/getLUH';
import { Page } from '../../Page';

const LOOK_AGAIN_MS = 350;
const params = {
  column: { flexGrow: true, paddingCW: 8, extraStyleParams: { flexBasis: 0 } },
  text: { fontSizeFS: 10 },
};

/** Memoized reports, because playing the course takes a while. Throws the error that ended the play. */
let getReports: (() => string[]) | undefined;

/** Plays the whole course and every handcrafted task, and shows the reports. */
export class SwoopPage extends Page {
  private timer?: ReturnType<typeof setInterval>;

  constructor(props: object) {
    super(props, 'SwoopPage', new PageSettings({}));
  }

  /** Plays after the first render, because it blocks the screen. */
  extraComponentDidMount(): void {
    if (!getReports) this.timer = setInterval(this.play, LOOK_AGAIN_MS);
  }

  extraComponentWillUnmount(): void {
    clearInterval(this.timer);
  }

  private readonly play = async () => {
    if (getIfWaitingForUserObjects() || !globalThis.abStuffInited) return;
    clearInterval(this.timer);
    const restoreLearner = sandboxLearner();
    try {
      const reports = [curriculumGoThrough, staticTasksGoThrough].map((goThrough) => goThrough());
      getReports = () => reports;
    } catch (error) {
      getReports = () => {
        throw error;
      };
    }
    await restoreLearner();
    goPage('SwoopPage');
  };

  render(): ReactElement {
    if (!getReports) return <LoadingScreen />;
    return (
      <Div makeScreenSize makeScrollable>
        <Div flexDirection="row">
          {getReports().map((text) => (
            <Div key={text} {...params.column}>
              <Div text={text} {...params.text} />
            </Div>
          ))}
        </Div>
      </Div>
    );
  }
}
