import { Component, type ReactElement, type ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { DevSearchField } from '../DevSearchField';
import { Any_ConsoleView_native } from './Any_ConsoleView_native';
import type { ConsoleViewOptions } from './consoleNode';
import { type CycleReport, findCycleReports } from './findCycleReports';
import { getSortedProperties } from './getSortedProperties';
import { ROOT_PATH } from './paths';

interface ConsoleViewProps extends ConsoleViewOptions {
  value: unknown;
  showSearchField?: boolean;
  fullWidth?: boolean;
  marginTopNum?: number;
  marginTopCW?: number;
  paddingTopNum?: number;
  paddingTopCW?: number;
}

/** Shows any value as a tree of boxes. Changes of the value appear at the next render. */
export class ConsoleView extends Component<ConsoleViewProps> {
  searchValue = '';
  latestCycleReports: CycleReport[] = [];
  /** Paths of cycles that were logged already. */
  private readonly warnedCycleNowPaths = new Set<string>();

  componentDidUpdate(): void {
    this.warnForNewCycleReports();
  }

  private warnForNewCycleReports(): void {
    for (const report of this.latestCycleReports) {
      if (this.warnedCycleNowPaths.has(report.nowPath)) continue;
      this.warnedCycleNowPaths.add(report.nowPath);
      console.warn('ConsoleView cycle detected', report);
    }
  }

  onChangeSearch = (text: string) => {
    this.searchValue = text;
    this.forceUpdate();
  };

  private getValue(): unknown {
    const { value, sortProperties } = this.props;
    return sortProperties ? getSortedProperties(value) : value;
  }

  private getCycleReports(value: unknown): CycleReport[] {
    const { diagnoseCircular, maxCircularReports } = this.props;
    if (diagnoseCircular !== true) return [];
    return findCycleReports(value, typeof maxCircularReports === 'number' ? maxCircularReports : undefined);
  }

  render(): ReactElement {
    const { showSearchField, fullWidth = true, clickToOpen, sortProperties } = this.props;
    const { diagnoseCircular, maxCircularReports } = this.props;
    const value = this.getValue();
    this.latestCycleReports = this.getCycleReports(value);
    return (
      <Div
        divId="d194"
        makeScrollable
        putContentTopCenter
        makeScreenWidth={fullWidth}
        marginTopNum={this.props.marginTopNum}
        marginTopCW={this.props.marginTopCW}
        paddingTopNum={this.props.paddingTopNum}
        paddingTopCW={this.props.paddingTopCW}
      >
        <Any_ConsoleView_native
          value={value}
          nestCount={0}
          arrNestCount={0}
          color="rgba(0, 0, 0, 0.05)"
          sf={1}
          path={ROOT_PATH}
          ancestors={[]}
          searchQuery={showSearchField ? this.searchValue : ''}
          headerComp={this.headerCompMaybe()}
          {...{ clickToOpen, sortProperties, diagnoseCircular, maxCircularReports }}
        />
      </Div>
    );
  }

  private searchFieldMaybe(): ReactNode {
    if (!this.props.showSearchField) return null;
    return (
      <DevSearchField
        divId="d-consoleview-search"
        placeholder="Search keys..."
        fontSizeFS={12}
        value={this.searchValue}
        onChange={this.onChangeSearch}
      />
    );
  }

  private headerCompMaybe(): ReactNode {
    const reports = this.latestCycleReports;
    if (reports.length === 0) return this.searchFieldMaybe();
    return (
      <Div divId="d-consoleview-header">
        {this.searchFieldMaybe()}
        <Div
          divId="d-consoleview-cycle-summary"
          text={`Cycles detected: ${reports.length}`}
          fontSizeFS={11}
        />
        {reports.map((report, index) => (
          <Div
            key={report.nowPath}
            divId={`d-consoleview-cycle-${index}`}
            text={describeCycle(report)}
            fontSizeFS={10}
          />
        ))}
      </Div>
    );
  }
}

function describeCycle({ parentKey, className, nowPath, loopBackPath }: CycleReport): string {
  const parts = [
    '[cycle]',
    parentKey !== undefined && `key=${parentKey}`,
    className && `class=${className}`,
    `now=${nowPath}`,
    `loopBack=${loopBackPath}`,
  ];
  return parts.filter(Boolean).join(' ');
}
