import { type ReactElement, useState } from 'react';
import { cw } from '@/layout/units';
import { Div } from './Div';
import type { DivProps } from './div/DivProps';

interface SinkingCardProps extends Omit<DivProps, 'backgroundColor'> {
  /** How much of its edge stands out below the card, and how deep it sinks. */
  depthCW: number;
  edgeColor: string;
  borderRadiusCW: number;
  /** The looks of the card itself, which lies on the edge. */
  face: DivProps;
}

/** A card on an edge, into which it sinks while it is pressed. */
export function SinkingCard(props: SinkingCardProps): ReactElement {
  const { depthCW, edgeColor, borderRadiusCW, face, children, ...outside } = props;
  const [isPressedIn, setIsPressedIn] = useState(false);
  return (
    <Div
      activeOpacity={1}
      {...outside}
      paddingBottomCW={depthCW}
      onPressIn={() => setIsPressedIn(true)}
      onPressOut={() => setIsPressedIn(false)}
    >
      <Div
        position="absolute"
        backgroundColor={edgeColor}
        borderRadiusCW={borderRadiusCW}
        extraStyleParams={{ top: cw(depthCW), bottom: 0, left: 0, right: 0 }}
      />
      <Div
        {...face}
        borderRadiusCW={borderRadiusCW}
        extraStyleParams={{ transform: [{ translateY: isPressedIn ? cw(depthCW) : 0 }] }}
      >
        {children}
      </Div>
    </Div>
  );
}
