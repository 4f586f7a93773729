import { LinearGradient } from 'expo-linear-gradient';
import type { ReactElement, ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

export interface Point {
  x: number;
  y: number;
}

export interface GradientDescription {
  colors: readonly string[];
  /** Position of each colour, from 0 to 1. Evenly spread by default. */
  locations?: readonly number[];
  /** Points in the unit square of the box, from its top left corner. They may lie outside. */
  start: Point;
  end: Point;
}

export interface GradientProps extends GradientDescription {
  style?: ViewStyle;
  children?: ReactNode;
}

/** A box with a linear gradient as its background. */
export function Gradient({ colors, locations, ...props }: GradientProps): ReactElement {
  return <LinearGradient colors={colors as never} locations={locations as never} {...props} />;
}
