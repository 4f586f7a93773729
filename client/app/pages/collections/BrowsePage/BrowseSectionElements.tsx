import type { ReactElement, ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { cw, screenWidth_native, standardWidth } from '@/layout/units';
import { contrast } from '@/platform/device/contrast';
import type { Collection } from '@/state/collections/Collection';
import { browseSectionElementsParams } from '../browsePageParams';
import { type SearchResult, SearchRow } from '../SearchRow';
import { BoxGrid } from './BoxGrid';
import { CollectionBead } from './CollectionBead';

/** `boxType` determines `layoutType`. */
export type BrowseSectionElementsProps =
  | { boxType: 'BEADS'; layoutType: 'HORIZONTAL-SCROLL'; arr: Collection[] }
  | { boxType: 'SEARCH-ROWS'; layoutType: 'SEARCH-ROWS'; arr: SearchResult[] }
  | {
      boxType: 'BOXES';
      layoutType: '2N-ROWS';
      arr: Collection[];
      /** Number of boxes to render first, and to add each time the end becomes visible. */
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

/** The row shows that there is more: on phones it runs on to the edge of the screen, on wide screens its end fades out. */
function BeadRow({ collections }: { collections: Collection[] }): ReactElement {
  const { marginLeftCW, paddingBottomCW, fadeCW } = browseSectionElementsParams.horizontalScroll;
  const isNarrow = standardWidth() > 0.8 * screenWidth_native();
  return (
    <Div>
      <Div
        // A new key scrolls back to the first collection
        key={collections.map((collection) => collection.getId()).join()}
        makeScrollable
        horizontallyScrollable
        widthNum={isNarrow ? screenWidth_native() - cw(marginLeftCW) : standardWidth()}
        marginLeftCW={isNarrow ? marginLeftCW : undefined}
      >
        <Div flexDirection="row" paddingBottomCW={paddingBottomCW} paddingRightCW={isNarrow ? 0 : fadeCW}>
          {collections.map((collection) => (
            <CollectionBead key={collection.getId()} obj={collection} />
          ))}
        </Div>
      </Div>
      {!isNarrow && !contrast.isDark && (
        <Div
          position="absolute"
          rightNum={0}
          widthCW={fadeCW}
          extraStyleParams={{ height: '100%' }}
          pointerEvents="none"
          leftRightGradient={['rgba(251, 251, 251, 0)', '#FBFBFB']}
        />
      )}
    </Div>
  );
}
