import { Component, type ReactElement, type ReactNode } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';
import { build } from '@/platform/device/build';
import type { Position } from './rows';

interface GlidingBoxProps extends ViewProps {
  position: Position;
  /** Duration of the animation to a new position. Undefined: no animation. */
  glideMs?: number;
  zIndex: number;
  children: ReactNode;
}

export class GlidingBox extends Component<GlidingBoxProps> {
  private readonly offset = new Animated.ValueXY(this.props.position);

  componentDidUpdate({ position: previous }: GlidingBoxProps): void {
    const { position, glideMs } = this.props;
    if (position.x === previous.x && position.y === previous.y) return;
    this.offset.stopAnimation();
    if (!glideMs) {
      this.offset.setValue(position);
      return;
    }
    const easing = Easing.inOut(Easing.ease);
    const useNativeDriver = !build.isWeb;
    Animated.timing(this.offset, { toValue: position, duration: glideMs, easing, useNativeDriver }).start();
  }

  componentWillUnmount(): void {
    this.offset.stopAnimation();
  }

  render(): ReactElement {
    const { position, glideMs, zIndex, ...props } = this.props;
    const transform = this.offset.getTranslateTransform();
    return <Animated.View {...props} style={{ position: 'absolute', zIndex, transform }} />;
  }
}
