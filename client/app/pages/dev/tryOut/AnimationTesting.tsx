import { Component, type ReactElement } from 'react';
import { Animated, Easing } from 'react-native';
import { assets } from '@/assets/assets';
import { Div } from '@/components/generic/Div';
import { cw, screenWidth_native } from '@/layout/units';
import { build } from '@/platform/device/build';

const PICTURE = 'AONB_PeopleHeadLine3';
const params = { heightCW: 70, overlapCW: 2, msPerPicture: 120_000, stopwatchStepMs: 100 };

/** An endlessly sliding strip of people, with a stopwatch that reveals stutter. */
export function AnimationTesting(): ReactElement {
  return <SlidingImage />;
}

class SlidingImage extends Component {
  private readonly offset = new Animated.Value(0);
  private readonly pictureWidth = cw(params.heightCW) * assets.getWidthToHeightRatio(PICTURE);
  /** Slides by the width of one picture, so that the loop has no visible seam. */
  private readonly slide = Animated.loop(
    Animated.timing(this.offset, {
      toValue: cw(params.overlapCW) - this.pictureWidth,
      duration: params.msPerPicture,
      easing: Easing.linear,
      useNativeDriver: !build.isWeb,
    }),
  );

  componentDidMount(): void {
    this.slide.start();
  }

  componentWillUnmount(): void {
    this.slide.stop();
  }

  render(): ReactElement {
    return (
      <Div
        position="absolute"
        widthNum={screenWidth_native()}
        overflow="hidden"
        extraStyleParams={{ bottom: 0 }}
      >
        <Stopwatch />
        <Animated.View style={{ flexDirection: 'row', transform: [{ translateX: this.offset }] }}>
          <ImageContainer pictureWidth={this.pictureWidth} />
        </Animated.View>
      </Div>
    );
  }
}

function ImageContainer({ pictureWidth }: { pictureWidth: number }): ReactElement {
  const { heightCW, overlapCW } = params;
  return (
    <Div divId="d6626" flexDirection widthNum={2 * pictureWidth}>
      <Div divId="d6614" sourceId={PICTURE} heightCW={heightCW} />
      <Div divId="d6618" sourceId={PICTURE} heightCW={heightCW} marginLeftCW={-overlapCW} />
    </Div>
  );
}

class Stopwatch extends Component {
  private readonly createdAt = Date.now();
  private interval?: ReturnType<typeof setInterval>;

  componentDidMount(): void {
    this.interval = setInterval(() => this.forceUpdate(), params.stopwatchStepMs);
  }

  componentWillUnmount(): void {
    clearInterval(this.interval);
  }

  render(): ReactElement {
    return <Div divId="d99" text={((Date.now() - this.createdAt) / 1000).toFixed(2)} />;
  }
}
