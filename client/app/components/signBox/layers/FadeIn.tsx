import { Component, type ReactNode } from 'react';
import { Animated, View, type ViewStyle } from 'react-native';
import { build } from '@/platform/device/build';
import { motion } from '@/platform/device/motion';
import { settings } from '@/state/core/settings';

interface FadeInProps {
  style?: ViewStyle;
  /** Duration in milliseconds. */
  duration?: number;
  children?: ReactNode;
}

/** Fades its content in when it mounts, if the settings want that. */
export class FadeIn extends Component<FadeInProps> {
  private readonly duration = this.props.duration ?? settings.timeToFadeIn;
  private readonly opacity =
    settings.animateFadeIn && this.duration > 0 && !motion.isReduced ? new Animated.Value(0) : null;

  componentDidMount(): void {
    const { opacity, duration } = this;
    if (opacity) Animated.timing(opacity, { toValue: 1, duration, useNativeDriver: !build.isWeb }).start();
  }

  render(): ReactNode {
    const { style, children } = this.props;
    if (!this.opacity) return <View style={style}>{children}</View>;
    return <Animated.View style={[style, { opacity: this.opacity }]}>{children}</Animated.View>;
  }
}
