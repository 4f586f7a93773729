import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { useTopics } from '@/components/generic/useTopics';
import { trans } from '@/texts/trans';
import { browsePageParams } from '../browsePageParams';
import { getSearchText } from '../getSearchText';
import { leaveSearch } from './leaveSearch';

const { sizeBackIconCW, ...bar } = browsePageParams.topBar;

/** The back button of a search. Without a search, only the space above the field. */
export function BrowsePageTopBar(): ReactElement {
  useTopics('Page update');
  const text = getSearchText();
  return (
    <Div
      {...bar}
      makeScreenWidth
      {...(text && {
        label: `searchMode ${text}`,
        'aria-label': trans('Back'),
        onPress: leaveSearch,
      })}
    >
      <Div heightCW={sizeBackIconCW} makeStandardWidth putSelfCenterHorizontal>
        {text && <Div sourceId="TopBar_BackIcon" sizeCW={sizeBackIconCW} />}
      </Div>
    </Div>
  );
}
