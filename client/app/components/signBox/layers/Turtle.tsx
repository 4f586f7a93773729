import type { ReactElement } from 'react';
import { Clickable } from '@/components/generic/Clickable';
import { Div, type DivProps } from '@/components/generic/Div';
import { useTopics } from '@/components/generic/useTopics';
import { cw } from '@/layout/units';
import { onPressTurtleIcon } from '@/lessonActions/onPressTurtleIcon';
import { gState } from '@/state/core/gState';
import { trans } from '@/texts/trans';
import { turtleParams } from './turtleParams';

type Margin = `margin${'Top' | 'Bottom' | 'Left' | 'Right'}${'CW' | 'Num'}`;

interface TurtleProps extends Pick<DivProps, Margin> {
  /** Height of the icon. */
  sizeCW?: number;
  /** Replaces the toggling of slow motion. */
  onPress?: () => void;
  /** Renders only the icon, for callers with their own press area. */
  noClickable?: boolean;
}

const MIN_TARGET = 44;

/** The button that toggles slow motion. */
export function Turtle(props: TurtleProps): ReactElement {
  useTopics('Speed-button was pressed');
  const { sizeCW = turtleParams.sizeAtStandardWidthCW, onPress, noClickable, ...margins } = props;
  const isOn = gState.speedButtonIsSelected;
  const { sourceIdActive, sourceIdInactive } = turtleParams;
  const picture = <Div sourceId={isOn ? sourceIdActive : sourceIdInactive} heightCW={sizeCW} {...margins} />;
  if (noClickable) return picture;
  return (
    <Clickable
      label="Turtle speed control"
      role="switch"
      aria-label={trans('Slow motion')}
      aria-checked={isOn}
      hitSlop={Math.max(0, (MIN_TARGET - cw(sizeCW)) / 2)}
      onPress={onPress ?? onPressTurtleIcon}
      // Inside, because the sign box clips its content
      style={{ outlineOffset: -3 }}
    >
      {picture}
    </Clickable>
  );
}
