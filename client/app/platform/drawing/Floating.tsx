import type { ReactElement, ReactNode } from 'react';
import { Animated } from 'react-native';

export interface FloatingProps {
  /** From 0 to 1, where the content is highest. Browsers don't need it. */
  anim: Animated.Value;
  height: number;
  upMs: number;
  downMs: number;
  children: ReactNode;
}

/** Floats up and down without work for the app's own thread. */
export function Floating({ anim, height, children }: FloatingProps): ReactElement {
  const translateY = anim.interpolate({ inputRange: [0, 1], outputRange: [0, -height] });
  return <Animated.View style={{ transform: [{ translateY }] }}>{children}</Animated.View>;
}
