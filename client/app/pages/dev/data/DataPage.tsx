import type { ReactElement } from 'react';
import { Button } from '@/components/generic/button/Button';
import { Div } from '@/components/generic/Div';
import { TopBar } from '@/components/topBar/TopBar';
import { PageSettings } from '@/navFlow/PageSettings';
import { Page } from '../../Page';
import { ConsoleView } from '../inspector/ConsoleView';
import { dataSources } from './dataSources';
import { SourcePicker } from './SourcePicker';

const pageSettings = new PageSettings({ topBar: { showBackIcon: true } });

/** Shows developers the data of the running app. */
export class DataPage extends Page {
  private readonly whatArr = [...dataSources.keys()];
  /** Label of the selected data source. */
  private what: string | null = null;

  constructor(props: object) {
    super(props, 'DataPage', pageSettings);
  }

  onSelectWhat = (what: string) => {
    this.what = what;
    this.forceUpdate();
  };

  onPressShowAllOptions = () => {
    this.what = null;
    this.forceUpdate();
  };

  render(): ReactElement {
    const { what } = this;
    return (
      <Div makeScrollable makeScreenSize>
        <TopBar />
        {what ? this.picker(what) : this.selectionOverview()}
        {what && <ConsoleView key={what} value={dataSources.get(what)!()} clickToOpen showSearchField />}
      </Div>
    );
  }

  private selectionOverview(): ReactElement {
    return (
      <Div divId="d-data-page-selection-overview" paddingCW={24}>
        <Div divId="d-data-page-selection-overview-inner" gapCW={10}>
          <Div
            divId="d-data-page-selection-overview-title"
            text="Choose data to inspect"
            fontSizeFS={20}
            makeBoldest
          />
          <Div
            divId="d-data-page-selection-overview-subtitle"
            text="Tap one of the options below to open it."
          />
          <Div divId="d-data-page-selection-overview-buttons" flexDirection flexWrap gapNum={10}>
            {this.whatArr.map((what) => this.sourceBox(what))}
          </Div>
        </Div>
      </Div>
    );
  }

  private sourceBox(what: string): ReactElement {
    return (
      <Div
        key={what}
        divId="d-data-page-selection-button"
        divIdExtra={what}
        text={what}
        onPress={() => this.onSelectWhat(what)}
        minHeightCW={44}
        putContentCenter
        paddingHorizontalCW={12}
        borderRadiusCW={10}
        backgroundColor="#d1edff"
        fontSizeFS={14}
      />
    );
  }

  private picker(what: string): ReactElement {
    return (
      <Div divId="d-data-page-dropdown" putContentCenter gapCW={10} marginBottomCW={10}>
        <Button text="Show all options" makeWhite onPress={this.onPressShowAllOptions} />
        <Div divId="d-data-page-dropdown-inner">
          <SourcePicker options={this.whatArr} chosen={what} onChoose={this.onSelectWhat} />
        </Div>
      </Div>
    );
  }
}
