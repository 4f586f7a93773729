import type { ReactElement } from 'react';
import { View } from 'react-native';
import { cw } from '@/layout/units';
import type { DivProps, DivStyle } from './DivProps';
import { GradientLayer } from './GradientLayer';
import { getGradientDirection } from './getGradientDirection';
import { renderBox } from './renderBox';
import { radiusKeys, splitOffPlacement } from './splitStyle';

const borderKeys = [
  'borderColor',
  'borderWidth',
  'borderTopWidth',
  'borderBottomWidth',
  'borderLeftWidth',
  'borderRightWidth',
] as const;

const paddingKeys = ['paddingTop', 'paddingBottom', 'paddingLeft', 'paddingRight'] as const;

interface GradientBorderProps {
  props: DivProps;
  /** The finished style of the `Div`. */
  style: DivStyle;
}

/** A box with a gradient border, made of two boxes. */
export function GradientBorder({ props, style }: GradientBorderProps): ReactElement {
  const { borderWidthCW, borderWidthNum = 0, borderGradient = [], children } = props;
  const borderWidth = Math.max(1, Math.round(borderWidthCW ? cw(borderWidthCW) : borderWidthNum));
  const [outerStyle, innerStyle] = splitOffPlacement(style);
  for (const key of borderKeys) delete innerStyle[key];
  for (const key of radiusKeys) {
    const radius = style[key];
    if (typeof radius !== 'number' || !radius) continue;
    outerStyle[key] = radius;
    innerStyle[key] = Math.max(0, radius - borderWidth);
  }
  keepContentInPlace(innerStyle, props, borderWidth);
  const direction = getGradientDirection(props, { x: 1, y: 1 });
  return renderBox(
    props,
    { ...outerStyle, padding: borderWidth },
    <View style={{ flexGrow: 1, ...innerStyle }}>{children}</View>,
    <GradientLayer colors={borderGradient} {...direction} style={outerStyle} />,
  );
}

/** Reduces the padding by the border's width, so that a thicker border doesn't move the content. */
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
