import { Component, type ReactElement } from 'react';
import { Animated, Easing, type EasingFunction } from 'react-native';
import { Div } from '@/components/generic/Div';
import { build } from '@/platform/device/build';

const DIAMETER = 100;

interface RedCircleProps {
  direction: 'translateX' | 'translateY';
  distance: number;
  /** Duration of one move, in one direction. */
  ms: number;
  easingThere: EasingFunction;
  easingBack: EasingFunction;
}

export function JumpingRedCircle(): ReactElement {
  const easings = { easingThere: Easing.out(Easing.quad), easingBack: Easing.in(Easing.quad) };
  return <RedCircle direction="translateY" distance={-100} ms={500} {...easings} />;
}

export function MovingRedCircle(): ReactElement {
  const easing = Easing.inOut(Easing.ease);
  return (
    <RedCircle direction="translateX" distance={200} ms={2000} easingThere={easing} easingBack={easing} />
  );
}

/** Moves back and forth endlessly. */
class RedCircle extends Component<RedCircleProps> {
  private readonly offset = new Animated.Value(0);
  private readonly loop = Animated.loop(
    Animated.sequence([
      this.go(this.props.distance, this.props.easingThere),
      this.go(0, this.props.easingBack),
    ]),
  );

  private go(toValue: number, easing: EasingFunction): Animated.CompositeAnimation {
    const useNativeDriver = !build.isWeb;
    return Animated.timing(this.offset, { toValue, duration: this.props.ms, easing, useNativeDriver });
  }

  componentDidMount(): void {
    this.loop.start();
  }

  componentWillUnmount(): void {
    this.loop.stop();
  }

  render(): ReactElement {
    const move = { [this.props.direction]: this.offset } as { translateX: Animated.Value };
    return (
      <Div flexGrow putContentCenter>
        <Animated.View style={{ transform: [move] }}>
          <Div sizeNum={DIAMETER} makeRound backgroundColor="#FF0000" />
        </Animated.View>
      </Div>
    );
  }
}
