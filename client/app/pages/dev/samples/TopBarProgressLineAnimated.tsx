import { Component, type ReactElement } from 'react';
import { Animated, Easing } from 'react-native';
import { Div } from '@/components/generic/Div';
import { progressGradient, progressLineShape, TRACK_COLOR } from './progressLineLook';

interface Props {
  /** Fraction from 0 to 1. */
  progress?: number;
  totalWidthNum: number;
  /** Fills the bar over this time instead. */
  timerDurationMs?: number;
}

/** A variant of the lesson's progress bar that animates its width. A new duration doesn't restart it. */
export class TopBarProgressLineAnimated extends Component<Props> {
  private readonly elapsed = new Animated.Value(0);

  componentDidMount(): void {
    this.startTimer();
  }

  componentDidUpdate(previous: Props): void {
    if (getIfTimed(previous) === getIfTimed(this.props)) return;
    this.elapsed.stopAnimation();
    this.elapsed.setValue(0);
    this.startTimer();
  }

  componentWillUnmount(): void {
    this.elapsed.stopAnimation();
  }

  private startTimer(): void {
    if (!getIfTimed(this.props)) return;
    const easing = Easing.inOut(Easing.ease);
    // The native driver can't animate widths
    const options = { toValue: 1, duration: this.props.timerDurationMs, easing, useNativeDriver: false };
    Animated.timing(this.elapsed, options).start();
  }

  render(): ReactElement {
    const { progress = 0, totalWidthNum } = this.props;
    const filledWidth = totalWidthNum * Math.min(1, Math.max(0, progress));
    return (
      <Div widthNum={totalWidthNum} {...progressLineShape()} backgroundColor={TRACK_COLOR} overflow="hidden">
        {getIfTimed(this.props) ? (
          this.growingFill()
        ) : (
          <Div widthNum={filledWidth} {...progressLineShape()} {...progressGradient} />
        )}
      </Div>
    );
  }

  private growingFill(): ReactElement {
    const { totalWidthNum } = this.props;
    const { heightNum, borderRadiusNum } = progressLineShape();
    const width = this.elapsed.interpolate({ inputRange: [0, 1], outputRange: [0, totalWidthNum] });
    return (
      <Animated.View style={{ width, height: heightNum, borderRadius: borderRadiusNum, overflow: 'hidden' }}>
        <Div widthNum={totalWidthNum} heightNum={heightNum} {...progressGradient} />
      </Animated.View>
    );
  }
}

const getIfTimed = ({ timerDurationMs = 0 }: Props) => timerDurationMs > 0;
