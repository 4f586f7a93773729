import { type ReactElement, useState } from 'react';
import { cw } from '@/layout/units';
import { Div } from './Div';
import type { DivProps } from './div/DivProps';

interface SinkingCardProps extends Omit<DivProps, 'backgroundColor'> {
  /** Height of the visible edge below the card. A pressed card moves down by this. */
  depthCW: number;
  edgeColor: string;
  borderRadiusCW: number;
  /** Style of the card's face, which lies on the edge. */
  face: DivProps;
}

/** A card that moves down onto its edge while it is pressed. */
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
