import { Component, type ReactElement, type ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { copyTextToClipboard } from '@/platform/outside/clipboard';
import type { LogPageEntry } from '@/state/core/logToLogPage';
import { setFlashMessage } from '@/state/core/setFlashMessage';
import { redactSecrets } from '@/state/logging/redactSecrets';
import { LoggingLogBox } from './LoggingLogBox';
import { logBrowserParams } from './logBrowserParams';
import {
  ALL,
  getCountForOption,
  getLevelFilter,
  getLogsFilteredUpToLevel,
  getOptionsForLevel,
  type LevelFilters,
} from './logFilters';

interface State {
  levelFilters: LevelFilters;
  copied: boolean;
}

const { chip, copyButton, paddingCW } = logBrowserParams;
const countEvents = (count: number, kind = '') => `${count} ${kind}event${count === 1 ? '' : 's'}`;

/** Lists the entries of a log, with filters by category and a button to copy them. */
export class LoggingLogBrowser extends Component<{ logs: LogPageEntry[] }, State> {
  state: State = { levelFilters: [], copied: false };
  private copyTimeout?: ReturnType<typeof setTimeout>;

  componentWillUnmount(): void {
    clearTimeout(this.copyTimeout);
  }

  getLevelFilter(level: number): string {
    return getLevelFilter(this.state.levelFilters, level);
  }

  getVisibleLogs(): LogPageEntry[] {
    const { levelFilters } = this.state;
    return getLogsFilteredUpToLevel(this.props.logs, levelFilters, levelFilters.length - 1);
  }

  /** Sets the filter of a level and removes those of deeper levels. */
  selectLevelFilter(level: number, option: string): void {
    const levelFilters = this.state.levelFilters.slice(0, level);
    if (option !== ALL) levelFilters[level] = option;
    this.setState({ levelFilters });
  }

  getActiveFilters(): { level: number; value: string }[] {
    return Array.from(this.state.levelFilters, (_, level) => ({
      level,
      value: this.getLevelFilter(level),
    })).filter(({ value }) => value !== ALL);
  }

  buildCopyText(): string {
    const [filters, events] = [this.getActiveFilters(), this.getVisibleLogs()];
    return redactSecrets(
      {
        source: 'client/app/components/loggingLogBrowser/LoggingLogBrowser',
        clicked: 'Copy filtered log events',
        copiedAt: new Date(),
        filterCount: filters.length,
        filters,
        eventCount: events.length,
        events,
      },
      2,
    );
  }

  onPressCopyVisibleLogs = async () => {
    const isCopied = await copyTextToClipboard(this.buildCopyText());
    if (isCopied) setFlashMessage('Copied log events to clipboard', 2000, { makeGreen: true });
    else setFlashMessage('Copy failed', 2500);
    if (isCopied) this.markCopiedFor5Seconds();
  };

  private markCopiedFor5Seconds(): void {
    clearTimeout(this.copyTimeout);
    this.setState({ copied: true });
    this.copyTimeout = setTimeout(() => this.setState({ copied: false }), copyButton.copiedMs);
  }

  render(): ReactElement {
    const count = this.getVisibleLogs().length;
    return (
      <Div paddingHorizontalCW={paddingCW} paddingBottomCW={paddingCW} gapCW={8}>
        {this.filterRows()}
        <Div text={countEvents(count)} />
        {this.copyRow(count)}
        <Div>{this.boxes()}</Div>
      </Div>
    );
  }

  /** Renders a row of filters per level, down to the first level without a choice. */
  private filterRows(): ReactNode[] {
    const { logs } = this.props;
    const rows: ReactNode[] = [];
    for (let level = 0; ; level++) {
      const options = getOptionsForLevel(logs, this.state.levelFilters, level);
      if (options.length === 0) return rows;
      rows.push(this.filterRow(level, options));
      if (options.length > 1 && this.getLevelFilter(level) === ALL) return rows;
    }
  }

  private filterRow(level: number, options: string[]): ReactElement {
    return (
      <Div key={level} flexDirection flexWrap gapCW={chip.gapCW}>
        {options.map((option) => this.chip(level, option, options.length === 1))}
      </Div>
    );
  }

  private chip(level: number, option: string, isOnlyOne: boolean): ReactElement {
    const isSelected = isOnlyOne || option === this.getLevelFilter(level);
    const { backgroundColor, ...textProps } = isSelected ? chip.selected : chip.unselected;
    const count = getCountForOption(this.props.logs, this.state.levelFilters, level, option);
    return (
      <Div
        key={option}
        label="logFilterChip"
        aria-selected={isSelected}
        onPress={() => this.selectLevelFilter(level, option)}
        flexDirection
        alignItems="center"
        gapCW={chip.gapCW}
        minHeightCW={chip.minHeightCW}
        paddingHorizontalCW={chip.paddingHorizontalCW}
        borderRadiusCW={chip.borderRadiusCW}
        backgroundColor={backgroundColor}
      >
        <Div text={option} fontSizeFS={chip.fontSizeFS} {...textProps} />
        <Div text={String(count)} fontSizeFS={chip.fontSizeCountFS} {...textProps} />
      </Div>
    );
  }

  private copyRow(count: number): ReactElement {
    const { copied } = this.state;
    const { backgroundColor, color } = copied ? copyButton.copied : copyButton.usual;
    return (
      <Div flexDirection alignItems="center" gapCW={8}>
        <Div
          label="copyVisibleLoggingLogs"
          aria-label={`Copy ${countEvents(count, 'filtered ')}`}
          text={copied ? 'Copied' : '⧉'}
          onPress={this.onPressCopyVisibleLogs}
          minHeightCW={copyButton.minSizeCW}
          minWidthCW={copyButton.minSizeCW}
          paddingHorizontalCW={8}
          borderRadiusCW={8}
          putContentCenter
          fontSizeFS={copyButton.fontSizeFS}
          {...{ backgroundColor, color }}
        />
        <Div text={`Copy ${countEvents(count, 'filtered ')}`} fontSizeFS={copyButton.fontSizeFS} />
      </Div>
    );
  }

  private boxes(): ReactNode {
    try {
      // Keys are positions in the whole log, because entries have no ids, and filters would change other positions
      const places = new Map(this.props.logs.map((entry, place) => [entry, place]));
      return this.getVisibleLogs().map((entry) => <LoggingLogBox key={places.get(entry)} obj={entry} />);
    } catch (error) {
      report('Error LoggingLogBrowser.boxes', error);
      return null;
    }
  }
}
