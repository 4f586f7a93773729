import { Component, type ReactElement, type ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { goPage } from '@/navFlow/goPage';
import type { PageName } from '@/navFlow/pageNames';
import { DevSearchField } from '../DevSearchField';
import { filterPageNamesByQuery, getAllPageNames } from './pageSearch';

const params = { shownCount: 8, maxHeightNum: 200, rowHeightCW: 30, fontSizeFS: 11, hoverColor: '#e8f5ff' };

/** Finds pages by a part of their name. A press opens the page. */
export class DevUserThingie_PageSearch extends Component<{ onPageSelected: () => void }, { query: string }> {
  state = { query: '' };
  private readonly pageNames = getAllPageNames();

  private open(page: string): void {
    this.setState({ query: '' });
    this.props.onPageSelected();
    goPage(page as PageName);
  }

  render(): ReactElement {
    return (
      <Div divId="dDevUserThingiePageSearch" putContentCenter marginBottomCW={6}>
        <DevSearchField
          divId="dDevUserThingiePageSearchInput"
          placeholder="Search pages..."
          fontSizeFS={params.fontSizeFS}
          value={this.state.query}
          onChange={(query) => this.setState({ query })}
        />
        {this.suggestions()}
      </Div>
    );
  }

  private suggestions(): ReactNode {
    const found = filterPageNamesByQuery(this.pageNames, this.state.query);
    if (found.length === 0) return null;
    const moreCount = found.length - params.shownCount;
    return (
      <Div
        divId="dDevUserThingiePageSearchSuggestions"
        makeScrollable
        makeStandardWidth
        maxHeightNum={params.maxHeightNum}
      >
        {found.slice(0, params.shownCount).map((page) => (
          <Suggestion key={page} text={page} onPress={() => this.open(page)} />
        ))}
        {moreCount > 0 && (
          <Div
            divId="dDevUserThingiePageSearchMore"
            text={`...and ${moreCount} more`}
            fontSizeFS={params.fontSizeFS}
            color="#687178"
          />
        )}
      </Div>
    );
  }
}

class Suggestion extends Component<{ text: string; onPress: () => void }, { isUnderPointer: boolean }> {
  state = { isUnderPointer: false };

  render(): ReactElement {
    return (
      <Div
        divId="dDevUserThingiePageSearchSuggestionItem"
        {...this.props}
        onMouseEnter={() => this.setState({ isUnderPointer: true })}
        onMouseLeave={() => this.setState({ isUnderPointer: false })}
        backgroundColor={this.state.isUnderPointer ? params.hoverColor : 'white'}
        minHeightCW={params.rowHeightCW}
        justifyContent="center"
        fontSizeFS={params.fontSizeFS}
      />
    );
  }
}
