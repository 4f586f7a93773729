import type { ReactElement } from 'react';
import { cw } from '@/layout/units';
import type { DivProps, DivStyle } from './DivProps';
import { GradientBorder } from './GradientBorder';
import { getGradientDirection } from './getGradientDirection';

/** What places the element among its neighbours stays with the ring. */
const outerKeys = [
  'width',
  'height',
  'minWidth',
  'minHeight',
  'maxWidth',
  'maxHeight',
  'marginTop',
  'marginBottom',
  'marginLeft',
  'marginRight',
  'margin',
  'top',
  'bottom',
  'left',
  'right',
  'position',
  'zIndex',
  'flexGrow',
  'flexShrink',
  'flexBasis',
  'alignSelf',
] as const;

const borderKeys = [
  'borderColor',
  'borderWidth',
  'borderTopWidth',
  'borderBottomWidth',
  'borderLeftWidth',
  'borderRightWidth',
] as const;

const radiusKeys = [
  'borderRadius',
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
] as const;

const paddingKeys = ['paddingTop', 'paddingBottom', 'paddingLeft', 'paddingRight'] as const;

export function drawGradientBorder(props: DivProps, style: DivStyle): ReactElement {
  const borderWidth = Math.max(
    1,
    Math.round(props.borderWidthCW ? cw(props.borderWidthCW) : props.borderWidthNum!),
  );
  const outerStyle: Record<string, unknown> = {};
  const innerStyle: DivStyle = { ...style };
  for (const key of outerKeys) {
    if (style[key] !== undefined) outerStyle[key] = style[key];
    delete innerStyle[key];
  }
  for (const key of borderKeys) delete innerStyle[key];
  for (const key of radiusKeys) {
    const radius = style[key];
    if (typeof radius !== 'number' || !radius) continue;
    outerStyle[key] = radius;
    innerStyle[key] = Math.max(0, radius - borderWidth);
  }
  keepContentInPlace(innerStyle, props, borderWidth);
  return (
    <GradientBorder
      outerStyle={outerStyle}
      innerStyle={innerStyle}
      gradientProps={{ colors: props.borderGradient!, ...getGradientDirection(props, { x: 1, y: 0 }) }}
      borderWidth={borderWidth}
    >
      {props.children}
    </GradientBorder>
  );
}

/** The distance from the outer edge can be fixed, so that a thicker border moves nothing. */
function keepContentInPlace(innerStyle: DivStyle, props: DivProps, borderWidth: number): void {
  const inset = props.borderInsetNum || (props.borderInsetCW && cw(props.borderInsetCW));
  const maxBorderWidth = props.maxBorderWidthNum || (props.maxBorderWidthCW && cw(props.maxBorderWidthCW));
  if (inset) {
    innerStyle.padding = inset - borderWidth;
    for (const key of paddingKeys) delete innerStyle[key];
  } else if (maxBorderWidth) {
    innerStyle.padding = Number(innerStyle.padding ?? 0) + maxBorderWidth - borderWidth;
  }
}
