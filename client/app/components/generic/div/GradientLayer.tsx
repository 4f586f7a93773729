import type { ReactElement } from 'react';
import { Gradient, type GradientDescription } from '@/platform/drawing/Gradient';
import type { DivStyle } from './DivProps';
import { getRadii } from './splitStyle';

/** A gradient that fills the box of which it is the first child. It takes the box's rounded corners. */
export function GradientLayer({
  style,
  ...gradient
}: GradientDescription & { style: DivStyle }): ReactElement {
  return (
    <Gradient
      {...gradient}
      style={{ position: 'absolute', inset: 0, pointerEvents: 'none', ...getRadii(style) }}
    />
  );
}
