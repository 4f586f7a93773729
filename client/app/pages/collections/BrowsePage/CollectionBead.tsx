import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { cw, fs } from '@/layout/units';
import type { Collection } from '@/state/collections/Collection';
import { browsePageParams, tileColors } from '../browsePageParams';
import { enterCollection } from '../CollectionPage/enterCollection';
import { getColorVariant } from '../getColorVariant';
import { getTruncatedText } from '../getTruncatedText';
import { recordPress } from '../recordPress';
import { getTileIcon } from './getTileIcon';

const { bead, icon, title } = browsePageParams.collectionBead;

/** A collection as a round icon, in a row of search results. */
export function CollectionBead({ obj }: { obj: Collection }): ReactElement {
  const { heightSvgCW, ...circle } = icon;
  const { widthToBead, ...titleLook } = title;
  return (
    <Div
      labelStaticComp="Collection-bead,"
      labelDynoComp={obj.getId()}
      aria-label={obj.getTitle()}
      {...bead}
      alignItems="center"
      onPress={() => {
        recordPress('CollectionBead', obj.getId());
        enterCollection(obj);
      }}
    >
      <Div {...circle} backgroundColor={tileColors[getColorVariant(obj)].face} makeRound overflow="hidden">
        <Div {...getTileIcon(obj)} sizeCW={heightSvgCW} />
      </Div>
      <Div
        {...titleLook}
        text={getTruncatedText({
          text: obj.getTitle(),
          maxLength: cw(bead.widthCW) * widthToBead,
          boldLevel: title.boldLevel,
          fontSize: fs(title.fontSizeFS),
        })}
        noWrap
      />
    </Div>
  );
}
