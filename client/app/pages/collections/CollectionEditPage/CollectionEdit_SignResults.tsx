import type { ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { SubComponent } from '@/components/generic/SubComponent';
import { LocalState_CollectionEdit } from '@/state/collections/LocalState_CollectionEdit';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { browsePageParams } from '../browsePageParams';
import { getSearchText } from '../getSearchText';
import { SearchRow } from '../SearchRow';
import { addSign } from './addSign';
import { collectionEditPillsParams } from './collectionEditParams';

const MAX_RESULTS = 7;

/** The signs that were found, to be looked at or added. */
export class CollectionEdit_SignResults extends SubComponent {
  subTo = 'Page update' as const;

  render(): ReactNode {
    // What was found for an older text is kept
    if (!getSearchText('add-lu-search')) return null;
    const { activeSignResults } = gState;
    if (activeSignResults?.size === 0)
      return <Div textId="No sign was found" {...browsePageParams.foundNothing} />;
    return [...(activeSignResults ?? [])]
      .slice(0, MAX_RESULTS)
      .map((lu) => (
        <SearchRow
          key={lu.getId()}
          luOrStr={lu}
          onPressSeeSign={() => seeSign(lu)}
          onPressAddSign={() => addSign(lu)}
          collectionEditPillsParams={collectionEditPillsParams}
        />
      ));
  }
}

function seeSign(lu: LanguageUnit): void {
  LocalState_CollectionEdit.activeLU = lu;
  LocalState_CollectionEdit.activeVariant = null;
  notify('Page update');
}
