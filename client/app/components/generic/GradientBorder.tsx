import type { ReactElement, ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { Gradient, type GradientDescription } from '@/platform/Gradient';
import type { DivStyle } from './DivProps';

interface GradientBorderProps {
  outerStyle: DivStyle;
  innerStyle: DivStyle;
  gradientProps: GradientDescription;
  outerProps?: ViewProps;
  innerProps?: ViewProps;
  /** Whole pixels. */
  borderWidth: number;
  children?: ReactNode;
}

/** A box on a gradient that shows as a ring around it. */
export function GradientBorder(props: GradientBorderProps): ReactElement {
  const { outerStyle, innerStyle, gradientProps, outerProps, innerProps, borderWidth, children } = props;
  return (
    <View {...outerProps} style={[outerStyle, { padding: borderWidth }]}>
      <GradientLayer {...gradientProps} style={outerStyle} />
      <View {...innerProps} style={[{ flexGrow: 1 }, innerStyle]}>
        {children}
      </View>
    </View>
  );
}

const corners = ['TopLeft', 'TopRight', 'BottomLeft', 'BottomRight'] as const;

/** A gradient that fills the box in which it is the first child. It takes the box's rounded corners. */
export function GradientLayer({
  style,
  ...gradient
}: GradientDescription & { style: DivStyle }): ReactElement {
  const layer: DivStyle = {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    bottom: 0,
    pointerEvents: 'none',
  };
  if (style.borderRadius !== undefined) layer.borderRadius = style.borderRadius;
  for (const corner of corners) {
    const radius = style[`border${corner}Radius`];
    if (radius !== undefined) layer[`border${corner}Radius`] = radius;
  }
  return <Gradient {...gradient} style={layer} />;
}
