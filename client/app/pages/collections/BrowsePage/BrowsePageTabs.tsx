import type { ReactNode } from 'react';
import { useTopics } from '@/components/generic/useTopics';
import { getFavouriteCollectionsArr } from '@/state/collections/getCollection';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import type { TextId } from '@/texts/table';
import { trans } from '@/texts/trans';
import { browsePageParams } from '../browsePageParams';
import { getSearchText } from '../getSearchText';
import { Tabs } from './Tabs';

type TabId = NonNullable<typeof gState.browsePageTab>;

const tabs: { id: TabId; textId: TextId }[] = [
  { id: 'Public', textId: 'Public' },
  { id: 'My collections', textId: 'My collections' },
  { id: 'Favourites', textId: 'Favorites' },
];

/** Selects which collections are listed. */
export function BrowsePageTabs(): ReactNode {
  useTopics('Page update');
  if (getSearchText()) return null;
  const { fontSizeFS, marginBottomCW } = browsePageParams.tabs;
  const activeTab = gState.browsePageTab ?? 'Public';
  // A favourite that has become private stays in `subscribedCollectionSlugs`, but can't be shown
  const hasFavourites = getFavouriteCollectionsArr().length > 0;
  const entries = tabs.map(({ id, textId }) => ({
    str: trans(textId) as string,
    fun: () => {
      gState.browsePageTab = id;
      notify('Page update');
    },
    hide: id === 'Favourites' && !hasFavourites && activeTab !== id,
    isActive: id === activeTab,
  }));
  return (
    <Tabs
      arr={entries}
      defaultValue={entries.find(({ isActive }) => isActive)?.str}
      fontSizeFS={fontSizeFS}
      marginBottomCW={marginBottomCW}
    />
  );
}
