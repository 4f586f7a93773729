import { Component, type ReactNode } from 'react';
import { Animated } from 'react-native';
import { build } from '@/platform/device/build';
import { motion } from '@/platform/device/motion';

const FIRST_SCALE = 0.7;

/** Animates its content with a short bounce when it mounts. */
export class PopIn extends Component<{ children: ReactNode }> {
  private readonly scale = new Animated.Value(motion.isReduced ? 1 : FIRST_SCALE);

  componentDidMount(): void {
    if (motion.isReduced) return;
    Animated.spring(this.scale, {
      toValue: 1,
      speed: 40,
      bounciness: 12,
      useNativeDriver: !build.isWeb,
    }).start();
  }

  render(): ReactNode {
    return (
      <Animated.View style={{ transform: [{ scale: this.scale }] }}>{this.props.children}</Animated.View>
    );
  }
}
