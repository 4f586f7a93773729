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
import { getSearchText } from '../getSearchText';
import { takeSearchText } from '../takeSearchText';
import { BrowsePageMainContent } from './BrowsePageMainContent';
import { BrowsePageTabs } from './BrowsePageTabs';
import { BrowsePageTopBar } from './BrowsePageTopBar';
import { BrowseSearchField } from './BrowseSearchField';
import { resetSearch } from './resetSearch';

const browsePageSettings = new PageSettings({
  path: '/browse',
  onPressBackOrExitIcon: () => (getSearchText() ? resetSearch() : goPreviousPage()),
});

/** The dictionary: a field that finds signs and collections, and below it the collections themselves. */
export class BrowsePage extends Page {
  constructor(props: object) {
    super(props, 'BrowsePage', browsePageSettings, 'fetchCollectionsForUser finished');
    const linkedText = takeSearchText();
    gState.activeInputFields = [
      new InputFieldObj({
        id: 'search',
        value: linkedText,
        page: 'BrowsePage',
        onValueChange: () => doSearch({ queryStr: getSearchText() }),
      }),
    ];
    // The server may take its time, the device does not
    fetchCollectionsForUser_AsyncStorage();
    if (linkedText) doSearch({ queryStr: linkedText, fromLink: true });
    resetLessonAndRepetitionVars();
  }

  /** After a start without a connection, for example. */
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
