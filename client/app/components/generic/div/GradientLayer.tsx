import type { ReactElement } from 'react';
import { Gradient, type GradientDescription } from '@/platform/drawing/Gradient';
import type { DivStyle } from './DivProps';
import { getRadii } from './splitStyle';

/** Fills its parent with a gradient, with the parent's rounded corners. Must be the first child. */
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
