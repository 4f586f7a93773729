import type { ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { useTopics } from '@/components/generic/useTopics';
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

/** Search results, with buttons to see or add each sign. */
export function CollectionEdit_SignResults(): ReactNode {
  useTopics('Page update');
  // `activeSignResults` keeps the results of the last query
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

function seeSign(lu: LanguageUnit): void {
  LocalState_CollectionEdit.activeLU = lu;
  LocalState_CollectionEdit.activeVariant = null;
  notify('Page update');
}
