import type { ReactElement, ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { LoadingScreen } from '@/components/generic/LoadingScreen';
import { useTopics } from '@/components/generic/useTopics';
import { Box } from '@/components/signBox/Box';
import { nonNavbarHeight } from '@/layout/barHeights';
import { screenWidth_native } from '@/layout/units';
import { findFetchedCollections } from '@/state/collections/doUserCollectionsSearchServer';
import { getFavouriteCollectionsArr } from '@/state/collections/getCollection';
import { getPreMadeCollectionsArr } from '@/state/collections/getPreMadeCollections';
import { normalizeText } from '@/state/collections/search/textMatch';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { browsePageParams } from '../browsePageParams';
import { getSearchText } from '../getSearchText';
import { BrowseBoxSection } from './BrowseBoxSection';
import { NewCollectionBox } from './NewCollectionBox';

const MAX_COLLECTIONS = 10;
const MAX_ROWS = 9;
const BOXES_AT_A_TIME = 10;
const OWN_BOXES_AT_A_TIME = 30;
const asRows = { boxType: 'SEARCH-ROWS', layoutType: 'SEARCH-ROWS', noBottomSeperator: true } as const;
const asBoxes = {
  boxType: 'BOXES',
  layoutType: '2N-ROWS',
  skipHeader: true,
  noBottomSeperator: true,
} as const;

/** Shows search results, an opened sign, or the collections of the selected tab. */
export function BrowsePageMainContent(): ReactNode {
  useTopics('Page update');
  const text = getSearchText();
  if (text && gState.activeSearchFieldSign) return openedSign(gState.activeSearchFieldSign);
  if (text) return <SearchResults text={text} />;
  switch (gState.browsePageTab) {
    case 'My collections':
      return <MyCollections />;
    case 'Favourites':
      return <FavouriteCollections />;
    default:
      return <PublicCollections />;
  }
}

function openedSign(lu: LanguageUnit): ReactElement {
  const { scaleUpFactor, maxHeightFractionOfNonNavbar } = browsePageParams.signView;
  const height = Math.min(
    (screenWidth_native() / settings.videoRatio) * scaleUpFactor,
    maxHeightFractionOfNonNavbar * nonNavbarHeight(),
  );
  return (
    <Div makeScreenWidth alignItems="center">
      <Box
        key={lu.getId()}
        languageUnit={lu}
        height={height}
        width={Math.min(screenWidth_native(), height * settings.videoRatio)}
        showCaption
        captionsAreInGloss
      />
    </Div>
  );
}

function SearchResults({ text }: { text: string }): ReactElement {
  const { activeSignResults, activeCollectionResults, activeUserCollectionResults } = gState;
  // "0" would find half of the numbers
  const isZero = text === '0';
  const signs = isZero ? [] : [...(activeSignResults ?? [])];
  const collections = isZero ? [] : [...(activeCollectionResults ?? [])];
  // The server's reply may belong to an earlier query
  const ofOthers = activeUserCollectionResults ? [...findFetchedCollections(normalizeText(text))] : [];
  const foundNothing = signs.length + collections.length + ofOthers.length === 0;
  return (
    <>
      {collections.length > 0 && (
        <BrowseBoxSection
          boxType="BEADS"
          layoutType="HORIZONTAL-SCROLL"
          textIdHeader="Collections"
          arr={collections.slice(0, MAX_COLLECTIONS)}
          noBottomSeperator={signs.length === 0}
        />
      )}
      {signs.length > 0 && (
        <BrowseBoxSection {...asRows} textIdHeader="Signs" arr={signs.slice(0, MAX_ROWS)} />
      )}
      {ofOthers.length > 0 && (
        <BrowseBoxSection
          {...asRows}
          textIdHeader="User-made collections"
          arr={ofOthers.slice(0, MAX_ROWS)}
        />
      )}
      {foundNothing && <Div textId="No sign or collection was found" {...browsePageParams.foundNothing} />}
    </>
  );
}

function PublicCollections(): ReactElement {
  return (
    <BrowseBoxSection
      {...asBoxes}
      textIdHeader="Collections"
      arr={getPreMadeCollectionsArr()}
      preButtonLimit={BOXES_AT_A_TIME}
    />
  );
}

export function FavouriteCollections(): ReactElement {
  const favourites = getFavouriteCollectionsArr();
  if (favourites.length === 0)
    return <Div textId="No favorites to show" {...browsePageParams.foundNothing} />;
  return (
    <BrowseBoxSection
      {...asBoxes}
      textIdHeader="Favourite collections"
      arr={favourites}
      preButtonLimit={BOXES_AT_A_TIME}
    />
  );
}

/** The learner's collections, or a loading screen, because an empty list would look like data loss. */
export function MyCollections(): ReactElement {
  const collections = [...gState.myCollections.values()];
  if (collections.length === 0 && !gState.collectionsHaveBeenFetched) return <LoadingScreen />;
  return (
    <BrowseBoxSection
      {...asBoxes}
      textIdHeader="My collections"
      arr={collections}
      preButtonLimit={OWN_BOXES_AT_A_TIME}
      firstElement={<NewCollectionBox />}
    />
  );
}
