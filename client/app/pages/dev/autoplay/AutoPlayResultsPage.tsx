import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { LoggingLogBrowser } from '@/components/loggingLogBrowser/LoggingLogBrowser';
import { goPage } from '@/navFlow/goPage';
import { PageSettings } from '@/navFlow/PageSettings';
import type { AutoplaySession } from '@/playthrough/autoplay/session';
import { getLogsForSession, getSession, getTestHistory } from '@/playthrough/autoplay/session';
import { grandTourStep } from '@/playthrough/grandTour/grandTour';
import { GRAND_TOUR_ELEMENT_LABELS } from '@/playthrough/grandTour/initGrandTour';
import { gState } from '@/state/core/gState';
import type { LogPageEntry } from '@/state/core/logToLogPage';
import { Page } from '../../Page';
import { autoPlayResultsParams as params } from './autoPlayResultsParams';
import { CopyButton, ExpandableSection, type SectionId } from './ExpandableSection';
import {
  countPages,
  describeDuration,
  describeTestResult,
  errorToText,
  getReportTexts,
  reportToText,
  toCopyText,
} from './resultTexts';

type LogsMode = 'playthrough' | 'all';

const marks = { done: '✅', failed: '❌', na: '—', pending: '⏳' };

/** Shows the results of the bots' latest session. Buttons repeat each part of the tour. */
export class AutoPlayResultsPage extends Page {
  private logsMode: LogsMode = 'playthrough';

  constructor(props: object) {
    super(props, 'AutoPlayResultsPage', new PageSettings({}), 'Page update');
  }

  private readonly redraw = () => this.forceUpdate();

  render(): ReactElement {
    const session = getSession();
    return (
      <Div makeScreenSize makeScrollable backgroundColor={params.page.backgroundColor}>
        <Div {...params.page.column}>
          <Div {...params.row}>
            <Div text="Autoplay Results" {...params.title} />
            <Div text="← Back to Home" {...params.link} onPress={() => goPage('HomePage')} />
          </Div>
          <Summary session={session} />
          {session.grandTourStepResults.length > 0 && this.tour(session)}
          {this.errors(session)}
          {this.reports(session)}
          {this.pages(session)}
          {this.logs(session)}
          <TestList />
        </Div>
      </Div>
    );
  }

  private section(id: SectionId, title: string, lines: ReactElement[], noLines: string, textToCopy?: string) {
    return (
      <ExpandableSection
        id={id}
        title={title}
        textToCopy={lines.length > 0 ? textToCopy : undefined}
        onToggle={this.redraw}
      >
        {lines.length > 0 ? lines : <Div text={noLines} {...params.quietText} />}
      </ExpandableSection>
    );
  }

  private tour({ grandTourStepResults: results }: AutoplaySession): ReactElement {
    const count = (status: string) => results.filter((result) => result.status === status).length;
    const title = `Grand tour steps — ${count('done')}/${results.length} done, ${count('failed')} failed`;
    const lines = results.map(({ label, status }) => (
      <Div key={label} text={`${marks[status]} ${label}`} {...params.text} />
    ));
    return this.section('grandTour', title, lines, '');
  }

  private errors({ thrownErrors }: AutoplaySession): ReactElement {
    const cards = thrownErrors.map((error, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the list only grows
      <Div key={index} {...params.card}>
        {error.page && <Div text={`📍 ${error.page}`} {...params.quietText} />}
        <Div {...params.row}>
          <Div text={error.message} {...params.boldText} />
          <CopyButton text={errorToText(error)} />
        </Div>
        {error.stack && <Div text={error.stack} {...params.smallText} numberOfLines={params.stackLines} />}
      </Div>
    ));
    const copy = toCopyText('Thrown Errors', thrownErrors.map(errorToText));
    return this.section('errors', `Thrown errors (${cards.length})`, cards, 'No errors', copy);
  }

  private reports({ reports }: AutoplaySession): ReactElement {
    const rows = reports.map((entry, index) => {
      const { message, errorMessage } = getReportTexts(entry);
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list only grows
        <Div key={index} {...params.card}>
          {entry.page && <Div text={`📍 ${entry.page}`} {...params.quietText} />}
          <Div {...params.row}>
            <Div text={message ?? '(no message)'} {...params.text} />
            <CopyButton text={reportToText(entry)} />
          </Div>
          {errorMessage && <Div text={errorMessage} {...params.smallText} />}
        </Div>
      );
    });
    const copy = toCopyText('Reports', reports.map(reportToText));
    return this.section('reports', `Reports / report calls (${rows.length})`, rows, 'No reports', copy);
  }

  private pages({ pageLog }: AutoplaySession): ReactElement {
    const lines = countPages(pageLog).map(([page, count]) => (
      <Div key={page} text={`${page}: ${count}×`} {...params.text} />
    ));
    return this.section('pages', `Pages visited (${lines.length} unique)`, lines, 'No pages recorded');
  }

  private logs(session: AutoplaySession): ReactElement {
    const logs = this.logsMode === 'all' ? (gState.loggingLog as LogPageEntry[]) : getLogsForSession(session);
    return (
      <Div {...params.box}>
        <Div text="Logs during tour" {...params.boldText} />
        <Div {...params.row}>
          {this.logsTab('playthrough', 'Events from playthrough')}
          {this.logsTab('all', 'All events')}
        </Div>
        {logs.length > 0 ? (
          <LoggingLogBrowser logs={logs} />
        ) : (
          <Div text="No logs in this window" {...params.quietText} />
        )}
      </Div>
    );
  }

  private logsTab(mode: LogsMode, text: string): ReactElement {
    const showLogs = () => {
      this.logsMode = mode;
      this.redraw();
    };
    const isActive = this.logsMode === mode;
    return (
      <Div role="tab" aria-selected={isActive} text={text} {...params.getTab(isActive)} onPress={showLogs} />
    );
  }
}

function Summary({ session }: { session: AutoplaySession }): ReactElement {
  const { endTime, completedNormally, stepCount, pageLog, reports, thrownErrors } = session;
  const lines = [
    `Duration: ${describeDuration(session)}`,
    `Loop steps: ${stepCount}`,
    `Pages visited: ${new Set(pageLog).size} unique (${pageLog.length} total)`,
    `Reports (report): ${reports.length}`,
    `Thrown errors: ${thrownErrors.length}`,
  ];
  return (
    <Div {...params.box}>
      {endTime && (
        <Div
          text={completedNormally ? '✅ Completed normally' : '❌ Ended with error'}
          {...params.boldText}
          color={completedNormally ? params.colors.good : params.colors.bad}
        />
      )}
      {lines.map((line) => (
        <Div key={line} text={line} {...params.text} />
      ))}
    </Div>
  );
}

/** Lists the parts of the tour with their latest results, and buttons to run them. */
function TestList(): ReactElement {
  const history = getTestHistory();
  return (
    <Div {...params.box}>
      <Div text="Run a test" {...params.boldText} />
      {GRAND_TOUR_ELEMENT_LABELS.map((label) => {
        const latest = history.get(label);
        const color = latest?.result === 'success' ? params.colors.good : params.colors.bad;
        return (
          <Div key={label} {...params.row}>
            <Div text={latest ? describeTestResult(latest) : ' '} {...params.status} color={color} />
            <Div text={label} {...params.text} flexGrow />
            <Div
              text="Start"
              aria-label={`Start ${label}`}
              {...params.link}
              onPress={() => grandTourStep(label)}
            />
          </Div>
        );
      })}
    </Div>
  );
}
