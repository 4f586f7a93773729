import { type ReactElement, type ReactNode, useState } from 'react';
import { Div } from '@/components/generic/Div';
import { goPage } from '@/navFlow/goPage';
import type { PageName } from '@/navFlow/pageNames';
import { DevSearchField } from '../DevSearchField';
import { filterPageNamesByQuery, getAllPageNames } from './pageSearch';

const params = { shownCount: 8, maxHeightNum: 200, rowHeightCW: 30, fontSizeFS: 11, hoverColor: '#e8f5ff' };

/** Finds pages by a part of their name. A press opens the page. */
export function DevUserThingie_PageSearch({ onPageSelected }: { onPageSelected: () => void }): ReactElement {
  const [query, setQuery] = useState('');
  const open = (page: string) => {
    setQuery('');
    onPageSelected();
    goPage(page as PageName);
  };
  return (
    <Div divId="dDevUserThingiePageSearch" putContentCenter marginBottomCW={6}>
      <DevSearchField
        divId="dDevUserThingiePageSearchInput"
        placeholder="Search pages..."
        fontSizeFS={params.fontSizeFS}
        value={query}
        onChange={setQuery}
      />
      <Suggestions found={filterPageNamesByQuery(getAllPageNames(), query)} open={open} />
    </Div>
  );
}

function Suggestions({ found, open }: { found: string[]; open: (page: string) => void }): ReactNode {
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
        <Suggestion key={page} text={page} onPress={() => open(page)} />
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

function Suggestion(props: { text: string; onPress: () => void }): ReactElement {
  const [isUnderPointer, setIsUnderPointer] = useState(false);
  return (
    <Div
      divId="dDevUserThingiePageSearchSuggestionItem"
      {...props}
      onMouseEnter={() => setIsUnderPointer(true)}
      onMouseLeave={() => setIsUnderPointer(false)}
      backgroundColor={isUnderPointer ? params.hoverColor : 'white'}
      minHeightCW={params.rowHeightCW}
      justifyContent="center"
      fontSizeFS={params.fontSizeFS}
    />
  );
}
