import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { LoggingLogBrowser } from '@/components/loggingLogBrowser/LoggingLogBrowser';
import { TopBar } from '@/components/topBar/TopBar';
import { PageSettings } from '@/navFlow/PageSettings';
import { gState } from '@/state/core/gState';
import type { LogPageEntry } from '@/state/core/logToLogPage';
import { waitNMs } from '@/state/time/time';
import { Page } from '../../Page';

const pageSettings = new PageSettings({ topBar: { showBackIcon: true } });

/** Delays between re-renders, which show new entries. */
const renderDelaysMs = [500, 500, 1000, 5000, 5000, 5000, 5000, 5000, 10_000, 10_000];

/** Shows the log since launch. */
export class LogPage extends Page {
  constructor(props: object) {
    super(props, 'LogPage', pageSettings);
  }

  async extraComponentDidMount(): Promise<void> {
    try {
      for (const ms of renderDelaysMs) {
        await waitNMs(ms);
        if (this.unmounted) return;
        this.forceUpdate();
      }
    } catch (error) {
      report('Error LogPage.componentDidMount', error);
    }
  }

  render(): ReactElement {
    return (
      <Div makeScrollable makeScreenSize putContentTopCenter>
        <TopBar />
        <Div makeScreenWidth>
          <LoggingLogBrowser logs={gState.loggingLog as LogPageEntry[]} />
        </Div>
      </Div>
    );
  }
}
