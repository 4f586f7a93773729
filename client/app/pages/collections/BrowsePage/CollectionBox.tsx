import { Component, type ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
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

/** A card that sinks into its base while it is pressed. */
export class CollectionBox extends Component<CollectionBoxProps, { isPressedIn: boolean }> {
  state = { isPressedIn: false };

  private readonly press = () => {
    const { obj } = this.props;
    notePress('CollectionBox', obj.getId());
    enterCollection(obj);
  };

  render(): ReactElement {
    const { obj, marginLeftCW, marginBottomCW } = this.props;
    const { heightBaseExtraCW, paddingHorizontalCW, paddingVerticalCW, ...face } = box;
    const colors = tileColors[getColorVariant(obj)];
    return (
      <Div
        labelStaticComp="Collection-box,"
        labelDynoComp={obj.getId()}
        aria-label={obj.getTitle()}
        widthCW={box.widthCW}
        heightCW={box.heightCW + heightBaseExtraCW}
        marginLeftCW={marginLeftCW}
        marginBottomCW={marginBottomCW}
        activeOpacity={1}
        onPress={this.press}
        onPressIn={() => this.setState({ isPressedIn: true })}
        onPressOut={() => this.setState({ isPressedIn: false })}
      >
        <Div {...face} topCW={heightBaseExtraCW} position="absolute" backgroundColor={colors.base} />
        <Div
          {...face}
          topCW={this.state.isPressedIn ? heightBaseExtraCW : 0}
          position="absolute"
          backgroundColor={colors.face}
          overflow="hidden"
        >
          <Div
            source={obj.getIconSource()}
            sizeCW={icon.svgHeightCW}
            position="absolute"
            topCW={paddingVerticalCW}
            rightCW={paddingHorizontalCW}
          />
          <TitlePill title={obj.getTitle()} />
        </Div>
      </Div>
    );
  }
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
