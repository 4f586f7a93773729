import { memo, type ReactElement } from 'react';
import { clamp } from '@/components/generic/clamp';
import { VectorPath } from '@/platform/drawing/VectorPath';
import { buildSpeechBubblePath, type TailSide } from './buildSpeechBubblePath';

interface SpeechBubbleSvgProps {
  bodyW: number;
  bodyH: number;
  tailSide?: TailSide;
  tailW: number;
  tailLen: number;
  /** Position of the tail along its edge, from 0 to 1. */
  tailXFraction?: number;
  tailYFraction?: number;
  borderRadius: number;
  fill?: string;
  stroke?: string;
  strokeWidth: number;
}

/** The outline of a speech bubble. All sizes are in pixels. */
export const SpeechBubbleSvg = memo(function SpeechBubbleSvg(props: SpeechBubbleSvgProps): ReactElement {
  const {
    bodyW,
    bodyH,
    tailSide = 'bottom',
    tailW,
    tailLen,
    tailXFraction = 0.5,
    tailYFraction = 0.5,
  } = props;
  const { borderRadius, fill = 'none', stroke = '#7FE7F6', strokeWidth } = props;
  const { totalW, totalH } = getSpeechBubbleLayout({ bodyW, bodyH, tailLen, tailSide });
  // The tail needs a straight piece of its edge.
  const roomBesideTail = ((tailSide === 'left' ? bodyH : bodyW) - tailW) / 2;
  const r = clamp(borderRadius, 0, Math.max(0, Math.min(bodyW / 2, bodyH / 2, roomBesideTail)));
  const path = buildSpeechBubblePath({
    bodyW,
    bodyH,
    r,
    tailW,
    tailLen,
    tailSide,
    tailX: bodyW * tailXFraction,
    tailY: bodyH * tailYFraction,
  });
  return (
    <VectorPath
      path={path}
      width={totalW}
      height={totalH}
      viewBox={[-strokeWidth / 2, -strokeWidth / 2, totalW + strokeWidth, totalH + strokeWidth].join(' ')}
      fill={fill}
      stroke={stroke}
      strokeWidth={strokeWidth}
    />
  );
});

interface BubbleLayoutArgs {
  bodyW: number;
  bodyH: number;
  tailLen: number;
  tailSide: TailSide;
}

/** Returns the size of a bubble with its tail, and where its text begins. */
export function getSpeechBubbleLayout({ bodyW, bodyH, tailLen, tailSide }: BubbleLayoutArgs) {
  return tailSide === 'left'
    ? { totalW: bodyW + tailLen, totalH: bodyH, contentOffsetX: tailLen, contentOffsetY: 0 }
    : { totalW: bodyW, totalH: bodyH + tailLen, contentOffsetX: 0, contentOffsetY: 0 };
}
