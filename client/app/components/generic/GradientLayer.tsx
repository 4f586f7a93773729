import type { ReactElement } from 'react';
import { Gradient, type GradientDescription } from '@/platform/Gradient';
import type { DivStyle } from './DivProps';

const radiusKeys = [
  'borderRadius',
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
] as const;

/** A gradient that fills the box of which it is the first child. It takes the box's rounded corners. */
export function GradientLayer({
  style,
  ...gradient
}: GradientDescription & { style: DivStyle }): ReactElement {
  const layer: DivStyle = { position: 'absolute', inset: 0, pointerEvents: 'none' };
  for (const key of radiusKeys) if (style[key] !== undefined) layer[key] = style[key];
  return <Gradient {...gradient} style={layer} />;
}
