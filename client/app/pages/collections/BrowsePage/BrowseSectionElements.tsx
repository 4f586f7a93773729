import type { ReactElement, ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { cw, screenWidth_native, standardWidth } from '@/layout/units';
import type { Collection } from '@/state/collections/Collection';
import { browseSectionElementsParams } from '../browsePageParams';
import { type SearchResult, SearchRow } from '../SearchRow';
import { BoxGrid } from './BoxGrid';
import { CollectionBead } from './CollectionBead';

/** Their layout follows from what they are drawn as. */
export type BrowseSectionElementsProps =
  | { boxType: 'BEADS'; layoutType: 'HORIZONTAL-SCROLL'; arr: Collection[] }
  | { boxType: 'SEARCH-ROWS'; layoutType: 'SEARCH-ROWS'; arr: SearchResult[] }
  | {
      boxType: 'BOXES';
      layoutType: '2N-ROWS';
      arr: Collection[];
      /** So many are drawn at first, and so many more each time the end comes into sight. */
      preButtonLimit?: number;
      firstElement?: ReactNode;
    };

export function BrowseSectionElements(props: BrowseSectionElementsProps): ReactElement {
  switch (props.layoutType) {
    case 'HORIZONTAL-SCROLL':
      return <BeadRow collections={props.arr} />;
    case '2N-ROWS':
      return <BoxGrid {...props} />;
    case 'SEARCH-ROWS':
      return (
        <>
          {props.arr.map((result) => (
            <SearchRow key={typeof result === 'string' ? result : result.id} luOrStr={result} />
          ))}
        </>
      );
    default:
      throw new Error('1d9c6e5169');
  }
}

/** On phones the row runs on to the edge of the screen, so that people see that there is more. */
function BeadRow({ collections }: { collections: Collection[] }): ReactElement {
  const { marginLeftCW, paddingBottomCW } = browseSectionElementsParams.horizontalScroll;
  const isNarrow = standardWidth() > 0.8 * screenWidth_native();
  return (
    <Div
      // Other collections are shown from the first one on
      key={collections.map((collection) => collection.getId()).join()}
      makeScrollable
      horizontallyScrollable
      widthNum={isNarrow ? screenWidth_native() - cw(marginLeftCW) : standardWidth()}
      marginLeftCW={isNarrow ? marginLeftCW : undefined}
    >
      <Div flexDirection="row" paddingBottomCW={paddingBottomCW}>
        {collections.map((collection) => (
          <CollectionBead key={collection.getId()} obj={collection} />
        ))}
      </Div>
    </Div>
  );
}
