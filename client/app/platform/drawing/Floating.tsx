import type { ReactElement, ReactNode } from 'react';
import { Animated } from 'react-native';

export interface FloatingProps {
  /** Height of the content, from 0 to 1. Unused in browsers, which animate by CSS. */
  anim: Animated.Value;
  height: number;
  upMs: number;
  downMs: number;
  children: ReactNode;
}

/** Moves its content up and down with the native driver or CSS, so that JavaScript stays free. */
export function Floating({ anim, height, children }: FloatingProps): ReactElement {
  const translateY = anim.interpolate({ inputRange: [0, 1], outputRange: [0, -height] });
  return <Animated.View style={{ transform: [{ translateY }] }}>{children}</Animated.View>;
}
