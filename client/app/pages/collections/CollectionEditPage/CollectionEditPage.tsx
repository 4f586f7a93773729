import { type ReactElement, type ReactNode, useEffect } from 'react';
import { Div } from '@/components/generic/Div';
import { InputFieldField } from '@/components/generic/inputField/InputFieldField';
import { getInputField, InputFieldObj } from '@/components/generic/inputField/InputFieldObj';
import { LoadingScreen } from '@/components/generic/LoadingScreen';
import { SpokenHeading } from '@/components/generic/SpokenHeading';
import { TopBar } from '@/components/topBar/TopBar';
import { goPage, goPreviousPage } from '@/navFlow/goPage';
import { PageSettings } from '@/navFlow/PageSettings';
import { build } from '@/platform/device/build';
import type { Collection } from '@/state/collections/Collection';
import { createCollection } from '@/state/collections/createCollection';
import { LocalState_CollectionEdit, startAddingSigns } from '@/state/collections/LocalState_CollectionEdit';
import { doSearch } from '@/state/collections/search/doSearch';
import { getLU } from '@/state/content/languageUnits';
import { gState } from '@/state/core/gState';
import { trans } from '@/texts/trans';
import { Page } from '../../Page';
import { activateLinkedCollection } from '../activateLinkedCollection';
import { consumeSearchText } from '../consumeSearchText';
import { getSearchText } from '../getSearchText';
import { startPreCache } from '../startPreCache';
import { CollectionEdit_SignPopup, closePopup } from './CollectionEdit_SignPopup';
import { CollectionEdit_SignResults } from './CollectionEdit_SignResults';
import { collectionEditPageParams, collectionEditSearchFieldParams } from './collectionEditParams';

const collectionEditPageSettings = new PageSettings({
  onPressBackOrExitIcon: () => (LocalState_CollectionEdit.activeLU ? closePopup() : goPreviousPage()),
  getStepsWithin: () => Number(LocalState_CollectionEdit.activeLU !== null),
});

/** Searches for signs to add to the active collection. */
export class CollectionEditPage extends Page {
  constructor(props: object) {
    super(props, 'CollectionEditPage', collectionEditPageSettings, ['Page update', 'Keyboard toggle']);
    const text = consumeSearchText();
    activateLinkedCollection();
    if (build.isDev) gState.activeCollection ??= createTestCollection();
    startAddingSigns();
    gState.activeInputFields = [
      new InputFieldObj({
        id: 'add-lu-search',
        value: text,
        initiallySelected: true,
        forceSelect: true,
        page: gState.activePage,
        onValueChange: () => doSearch({ queryStr: getSearchText('add-lu-search') }),
      }),
    ];
    if (text) doSearch({ queryStr: text, fromLink: true });
    const { openLuId } = gState.activePageParams ?? {};
    if (openLuId) LocalState_CollectionEdit.activeLU = getLU(openLuId) ?? null;
  }

  /** Opened by URL, the page may have no collection that can be edited. */
  extraComponentDidMount(): void {
    if (!getIfCanBeFilled()) goPage('BrowsePage');
  }

  render(): ReactElement {
    if (!getIfCanBeFilled()) return <LoadingScreen />;
    return (
      <Div makeScreenSize>
        <SpokenHeading text={trans('Add signs')} />
        <Div makeNonKeyboardSize alignItems="center" makeScrollable>
          <TopBar leftIconId="TopBar_BackIcon" centerTextId="Back" centerOnPress={goPreviousPage} />
          <Div heightCW={collectionEditPageParams.marginBottomTopBarCW} />
          {LocalState_CollectionEdit.state === 'SEARCH' && (
            <>
              <CollectionEdit_SearchField />
              <CollectionEdit_SignResults />
            </>
          )}
        </Div>
        <CollectionEdit_SignPopup />
      </Div>
    );
  }
}

const getIfCanBeFilled = () => !!gState.activeCollection?.getIfSelfMade();

/** Creates a collection for developers, who open this page directly. */
function createTestCollection(): Collection {
  const collection = createCollection('Automatic test-collection');
  for (const luId of ['Doughnut', 'France', '10']) collection.addThing(luId);
  return collection;
}

function CollectionEdit_SearchField(): ReactNode {
  useEffect(() => startPreCache('CollectionEdit_SearchField runChunks'), []);
  const field = getInputField('add-lu-search');
  if (!field) {
    report('!searchField');
    return null;
  }
  return (
    <Div {...collectionEditSearchFieldParams} alignItems="center">
      <InputFieldField obj={field} />
    </Div>
  );
}
