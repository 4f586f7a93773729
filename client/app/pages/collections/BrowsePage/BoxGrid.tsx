import { type ReactElement, type ReactNode, useState } from 'react';
import { Div } from '@/components/generic/Div';
import type { Collection } from '@/state/collections/Collection';
import { browsePageParams, browseSectionElementsParams } from '../browsePageParams';
import { CollectionBox } from './CollectionBox';

const { boxRows, endSentinel } = browseSectionElementsParams;
const { widthCW } = browsePageParams.collectionBox.box;

interface BoxGridProps {
  arr: Collection[];
  preButtonLimit?: number;
  firstElement?: ReactNode;
}

/**
 * A grid with two boxes per row. Renders more rows each time its end becomes visible, so that long lists open
 * quickly. A new list starts with the first rows again.
 */
export function BoxGrid({ arr, preButtonLimit, firstElement }: BoxGridProps): ReactElement {
  const step = preButtonLimit || Number.POSITIVE_INFINITY;
  const list = [arr.length, arr[0]?.id, arr.at(-1)?.id, !!firstElement, preButtonLimit].join(':');
  const [grown, setGrown] = useState({ list, limit: step });
  const limit = grown.list === list ? grown.limit : step;
  const elements: (Collection | ReactNode)[] = firstElement ? [firstElement, ...arr] : arr;
  const rows = Array.from({ length: Math.ceil(Math.min(limit, elements.length) / 2) }, (_, row) => row);
  const renderElement = (index: number, marginLeftCW?: number) => {
    if (index === 0 && firstElement) return firstElement;
    const collection = elements[index] as Collection | undefined;
    if (collection) return <CollectionBox obj={collection} marginLeftCW={marginLeftCW} />;
    // A placeholder keeps a single last box on the left
    return <Div widthCW={widthCW} marginLeftCW={marginLeftCW} />;
  };
  return (
    <>
      {rows.map((row) => (
        <Div
          key={row}
          flexDirection="row"
          justifyContent="center"
          marginTopCW={row > 0 ? boxRows.marginTopRowCW : undefined}
        >
          {renderElement(2 * row)}
          {renderElement(2 * row + 1, boxRows.marginLeftSecondBoxCW)}
        </Div>
      ))}
      {limit < elements.length && (
        <Div
          key={`end at ${limit}`}
          heightCW={endSentinel.heightCW}
          checkIntervalMs={endSentinel.checkIntervalMs}
          stopChecksWhenInside
          onInside={() => setGrown({ list, limit: Math.min(limit + step, elements.length) })}
        />
      )}
    </>
  );
}
