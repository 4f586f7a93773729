import type { ReactElement } from 'react';
import { distanceButtonsToScreenBottom } from '@/components/generic/button/buttonMeasures';
import { Div } from '@/components/generic/Div';
import { InputFieldObj } from '@/components/generic/inputField/InputFieldObj';
import { nonNavbarHeight } from '@/layout/barHeights';
import { goPreviousPage } from '@/navFlow/goPage';
import { PageSettings } from '@/navFlow/PageSettings';
import { fetchCollectionsForUser } from '@/state/collections/fetchCollectionsForUser';
import { fetchCollectionsForUser_AsyncStorage } from '@/state/collections/fetchCollectionsForUser_AsyncStorage';
import { doSearch } from '@/state/collections/search/doSearch';
import { gState } from '@/state/core/gState';
import { resetLessonAndRepetitionVars } from '@/state/learnFlow/resetLessonAndRepetitionVars';
import { userIsLoggedIn } from '@/state/progress/userIsLoggedIn';
import { Page } from '../../Page';
import { consumeSearchText } from '../consumeSearchText';
import { getSearchText } from '../getSearchText';
import { BrowsePageMainContent } from './BrowsePageMainContent';
import { BrowsePageTabs } from './BrowsePageTabs';
import { BrowsePageTopBar } from './BrowsePageTopBar';
import { BrowseSearchField } from './BrowseSearchField';
import { leaveSearch } from './leaveSearch';

const browsePageSettings = new PageSettings({
  path: '/browse',
  preMountFunction: createSearchField,
  onPressBackOrExitIcon: () => (getSearchText() ? leaveSearch() : goPreviousPage()),
  getStepsWithin: () => (getSearchText() ? 1 + Number(Boolean(gState.searchToComeBackTo)) : 0),
});

/** The dictionary: a search field for signs and collections, and a list of collections. */
export class BrowsePage extends Page {
  constructor(props: object) {
    super(props, 'BrowsePage', browsePageSettings, 'fetchCollectionsForUser finished');
    // Shows stored collections at once, before the server replies
    fetchCollectionsForUser_AsyncStorage();
    if (getSearchText()) doSearch({ queryStr: getSearchText(), fromLink: true });
    resetLessonAndRepetitionVars();
  }

  /** Fetches collections that are still missing, for example after an offline start. */
  extraComponentDidMount(): void {
    if (userIsLoggedIn() && !gState.collectionsHaveBeenFetched) fetchCollectionsForUser();
  }

  render(): ReactElement {
    return (
      <Div makeScreenWidth heightNum={nonNavbarHeight()} makeScrollable>
        <Div alignItems="center" paddingBottomNum={distanceButtonsToScreenBottom()}>
          <BrowsePageTopBar />
          <BrowseSearchField />
          {userIsLoggedIn() && <BrowsePageTabs />}
          <BrowsePageMainContent />
        </Div>
      </Div>
    );
  }
}

/** Creates the search field with the text of a link, or with the last search after a step back. */
function createSearchField(): void {
  const isStepBack = gState.pageHistoryReal.at(-1) !== 'BrowsePage';
  const value = consumeSearchText() || (isStepBack && gState.searchToComeBackTo) || '';
  gState.searchToComeBackTo = null;
  const search = () => {
    gState.searchToComeBackTo = null;
    doSearch({ queryStr: getSearchText() });
  };
  gState.activeInputFields = [
    new InputFieldObj({ id: 'search', value, page: 'BrowsePage', onValueChange: search }),
  ];
}
