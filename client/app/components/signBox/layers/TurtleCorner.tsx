import type { ReactElement } from 'react';
import { Clickable } from '@/components/generic/Clickable';
import { boxLayerParams } from '@/components/signBox/boxLayerParams';
import { cw } from '@/layout/units';
import { onPressTurtleIcon } from '@/lessonActions/onPressTurtleIcon';
import { trans } from '@/texts/trans';
import { Turtle } from './Turtle';
import { getTurtleSizeCW, turtleParams } from './turtleParams';

/** The corner of a playing sign that toggles slow motion. A sibling of the box's press area, not nested in it. */
export function TurtleCorner({
  videoId,
  width,
  height,
}: {
  videoId: string;
  width: number;
  height: number;
}): ReactElement {
  const { widthFraction, heightFraction } = boxLayerParams.onPressLayer.turtleCornerHitbox;
  const sizeCW = getTurtleSizeCW(width);
  const inset = cw(sizeCW) * turtleParams.cornerInsetSizeFraction;
  return (
    <Clickable
      label={`TurtleCornerHitbox ${videoId}`}
      aria-label={trans('Slow motion')}
      onPress={onPressTurtleIcon}
      style={{
        position: 'absolute',
        top: 0,
        right: 0,
        width: width * widthFraction,
        height: height * heightFraction,
        alignItems: 'flex-end',
        paddingTop: inset,
        paddingRight: inset,
        outlineOffset: -3,
      }}
    >
      <Turtle sizeCW={sizeCW} noClickable />
    </Clickable>
  );
}
