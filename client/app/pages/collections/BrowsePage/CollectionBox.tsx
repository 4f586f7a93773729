import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { getSizeToEstimate, getSizeToRender } from '@/components/generic/div/fontScaleLimit';
import { SinkingCard } from '@/components/generic/SinkingCard';
import { cw, fs } from '@/layout/units';
import type { Collection } from '@/state/collections/Collection';
import { browsePageParams, tileColors } from '../browsePageParams';
import { enterCollection } from '../CollectionPage/enterCollection';
import { getColorVariant } from '../getColorVariant';
import { getTruncatedText } from '../getTruncatedText';
import { recordPress } from '../recordPress';
import { getCollectionBoxHeightCW, getMaxRowsOfTitle, MAX_FONT_SCALE_OF_TITLE } from './collectionBoxSize';
import { getTileIcon } from './getTileIcon';

const { box, icon, titlePill } = browsePageParams.collectionBox;

interface CollectionBoxProps {
  obj: Collection;
  marginLeftCW?: number;
  marginBottomCW?: number;
}

/** A collection as a card. A press opens it. */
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
      face={{ heightCW: getCollectionBoxHeightCW(), backgroundColor: colors.face, overflow: 'hidden' }}
      onPress={() => {
        recordPress('CollectionBox', obj.getId());
        enterCollection(obj);
      }}
    >
      <Div
        {...getTileIcon(obj)}
        sizeCW={icon.svgHeightCW}
        position="absolute"
        topCW={box.paddingVerticalCW}
        rightCW={box.paddingHorizontalCW}
      />
      <TitlePill title={obj.getTitle()} />
    </SinkingCard>
  );
}

/** The title on a white pill, which grows upwards with each row. */
function TitlePill({ title }: { title: string }): ReactElement {
  const { titleMaxLengthPaddingFactor, fontSizeFS, boldLevel, color, ...pill } = titlePill;
  const sizeToRender = getSizeToRender(fs(fontSizeFS), MAX_FONT_SCALE_OF_TITLE);
  const paddings = 2 * (box.paddingHorizontalCW + pill.paddingHorizontalCW);
  const text = getTruncatedText({
    text: title,
    maxLength: cw(box.widthCW) - titleMaxLengthPaddingFactor * cw(paddings),
    maxRows: getMaxRowsOfTitle(),
    boldLevel,
    fontSize: getSizeToEstimate(sizeToRender, MAX_FONT_SCALE_OF_TITLE),
  });
  const hasRows = text.includes('\n');
  return (
    <Div
      {...pill}
      widthCW={hasRows ? box.widthCW - 2 * box.paddingHorizontalCW : undefined}
      position="absolute"
      leftCW={box.paddingHorizontalCW}
      extraStyleParams={{ bottom: cw(box.paddingVerticalCW) }}
    >
      <Div
        text={text}
        fontSizeFS={fontSizeFS}
        boldLevel={boldLevel}
        color={color}
        maxFontScale={MAX_FONT_SCALE_OF_TITLE}
      />
    </Div>
  );
}
