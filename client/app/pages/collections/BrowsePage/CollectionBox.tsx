import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { SinkingCard } from '@/components/generic/SinkingCard';
import { cw, fs } from '@/layout/units';
import type { Collection } from '@/state/collections/Collection';
import { browsePageParams, tileColors } from '../browsePageParams';
import { enterCollection } from '../CollectionPage/enterCollection';
import { getColorVariant } from '../getColorVariant';
import { getTruncatedText } from '../getTruncatedText';
import { notePress } from '../notePress';

const { box, icon, titlePill } = browsePageParams.collectionBox;

interface CollectionBoxProps {
  obj: Collection;
  marginLeftCW?: number;
  marginBottomCW?: number;
}

/** The way into a collection. */
export function CollectionBox({ obj, marginLeftCW, marginBottomCW }: CollectionBoxProps): ReactElement {
  const colors = tileColors[getColorVariant(obj)];
  return (
    <SinkingCard
      labelStaticComp="Collection-box,"
      labelDynoComp={obj.getId()}
      aria-label={obj.getTitle()}
      widthCW={box.widthCW}
      marginLeftCW={marginLeftCW}
      marginBottomCW={marginBottomCW}
      depthCW={box.heightBaseExtraCW}
      edgeColor={colors.base}
      borderRadiusCW={box.borderRadiusCW}
      face={{ heightCW: box.heightCW, backgroundColor: colors.face, overflow: 'hidden' }}
      onPress={() => {
        notePress('CollectionBox', obj.getId());
        enterCollection(obj);
      }}
    >
      <Div
        source={obj.getIconSource()}
        sizeCW={icon.svgHeightCW}
        position="absolute"
        topCW={box.paddingVerticalCW}
        rightCW={box.paddingHorizontalCW}
      />
      <TitlePill title={obj.getTitle()} />
    </SinkingCard>
  );
}

/** Grows upwards with its second row. */
function TitlePill({ title }: { title: string }): ReactElement {
  const { titleMaxLengthPaddingFactor, fontSizeFS, boldLevel, color, ...pill } = titlePill;
  const paddings = 2 * (box.paddingHorizontalCW + pill.paddingHorizontalCW);
  const text = getTruncatedText({
    text: title,
    maxLength: cw(box.widthCW) - titleMaxLengthPaddingFactor * cw(paddings),
    maxRows: 2,
    boldLevel,
    fontSize: fs(fontSizeFS),
  });
  const hasTwoRows = text.includes('\n');
  return (
    <Div
      {...pill}
      widthCW={hasTwoRows ? box.widthCW - 2 * box.paddingHorizontalCW : undefined}
      position="absolute"
      leftCW={box.paddingHorizontalCW}
      extraStyleParams={{ bottom: cw(box.paddingVerticalCW) }}
    >
      <Div text={text} fontSizeFS={fontSizeFS} boldLevel={boldLevel} color={color} />
    </Div>
  );
}
