import type { ReactElement, ReactNode } from 'react';
import { Animated, View, type ViewStyle } from 'react-native';
import { Div, type DivProps } from '@/components/generic/Div';
import { TopBarProgressLine } from '@/components/topBar/TopBarProgressBar';
import { topBarParams } from '@/layout/barParams';
import { cw, standardWidth } from '@/layout/units';
import { gradientColors, progressGradient, progressLineShape, TRACK_COLOR } from './progressLineLook';
import { Divider, Samples } from './Samples';
import { TopBarProgressLineAnimated } from './TopBarProgressLineAnimated';

const PROGRESS = 0.4;
const TRACK_WIDTH = 260;
const FILL_WIDTH = TRACK_WIDTH * PROGRESS;
const TIMER_MS = 5000;
const SOLID_COLOR = gradientColors.leftRightGradient[0]!;

function DivTrack({ widthNum = TRACK_WIDTH, ...props }: DivProps): ReactElement {
  return <Div widthNum={widthNum} {...progressLineShape()} backgroundColor={TRACK_COLOR} {...props} />;
}

/** A clipping track made of plain React Native views. */
function ViewTrack({ children }: { children: ReactNode }): ReactElement {
  const { heightNum: height, borderRadiusNum: borderRadius } = progressLineShape();
  const style: ViewStyle = { height, borderRadius, width: TRACK_WIDTH, backgroundColor: TRACK_COLOR };
  return <View style={{ ...style, overflow: 'hidden' }}>{children}</View>;
}

const clippingFill: ViewStyle = { width: FILL_WIDTH, overflow: 'hidden' };

/** Renders the progress bar of lessons in many ways, which should all look alike. */
export function ProgressBarMocks(): ReactElement {
  return (
    <>
      <Samples samples={getMocks()} />
      <Divider />
      <Samples samples={getMocksOfRealComponent()} />
      <Samples samples={getMocksOfRealWidth()} />
      <Divider />
      <Samples samples={getMocksOfTopBar()} />
    </>
  );
}

function getMocks(): Record<string, ReactNode> {
  const { heightNum, ...corners } = progressLineShape();
  const fill = { widthNum: FILL_WIDTH, heightNum };
  const roundFill = <Div {...fill} {...corners} {...progressGradient} />;
  const squareFill = <Div {...fill} {...progressGradient} />;
  const dimensions = `height=${heightNum.toFixed(1)}px, totalWidth=${TRACK_WIDTH}, fillWidth=${FILL_WIDTH}`;
  return {
    [`Dimensions: ${dimensions}`]: null,
    'A) Simple gradient at 40% width (no container)': roundFill,
    'B) Gradient inside gray container (no overflow)': <DivTrack>{roundFill}</DivTrack>,
    'C) Gradient inside gray container WITH overflow:hidden': (
      <DivTrack overflow="hidden">{roundFill}</DivTrack>
    ),
    'D) Gradient WITHOUT borderRadius on inner': <DivTrack overflow="hidden">{squareFill}</DivTrack>,
    'E) Gradient with only colors (no locations/angle)': (
      <DivTrack overflow="hidden">
        <Div {...fill} {...gradientColors} />
      </DivTrack>
    ),
    'F) Using View wrapper instead of Div container': <ViewTrack>{squareFill}</ViewTrack>,
    'G) Solid color fill (control)': (
      <DivTrack overflow="hidden">
        <Div {...fill} backgroundColor={SOLID_COLOR} />
      </DivTrack>
    ),
    'H) Full width gradient clipped by View': (
      <ViewTrack>
        <View style={clippingFill}>
          <Div widthNum={TRACK_WIDTH} heightNum={heightNum} {...progressGradient} />
        </View>
      </ViewTrack>
    ),
  };
}

function getMocksOfRealComponent(): Record<string, ReactNode> {
  return {
    '--- Real component tests ---': null,
    'I) Real TopBarProgressLineAnimated, totalWidthNum=260': (
      <TopBarProgressLineAnimated progress={PROGRESS} totalWidthNum={TRACK_WIDTH} />
    ),
  };
}

/** Returns samples as wide as in a lesson. */
function getMocksOfRealWidth(): Record<string, ReactNode> {
  const { totalWidthStandardWidthFraction, paddingHorizontalCW, leftIcon } = topBarParams;
  const container = standardWidth() * totalWidthStandardWidthFraction;
  const sides = 2 * cw(paddingHorizontalCW);
  const exitIcon = cw(leftIcon.exit.sizeCW + leftIcon.exit.marginRightCW);
  const width = container - sides - exitIcon;
  const parts = { containerWidth: container, paddingTotal: sides, exitIcon };
  const dimensions = Object.entries(parts).map(([name, length]) => `${name}=${length.toFixed(1)}`);
  const line = (totalWidthNum: number) => (
    <TopBarProgressLineAnimated progress={PROGRESS} totalWidthNum={totalWidthNum} />
  );
  return {
    [`J) ${dimensions.join(', ')}`]: null,
    [`J) Real calc: progressLineWidthNum=${width.toFixed(1)}`]: line(width),
    [`K) Mock B structure with real width (${width.toFixed(1)})`]: (
      <DivTrack widthNum={width}>
        <Div widthNum={width * PROGRESS} {...progressLineShape()} {...progressGradient} />
      </DivTrack>
    ),
    [`L) TopBarProgressLineAnimated with rounded width (${Math.round(width)})`]: line(Math.round(width)),
    [`M) TopBarProgressLineAnimated with width rounded down (${Math.floor(width)})`]: line(Math.floor(width)),
    [`N) isNaN=${Number.isNaN(width)}, isNeg=${width < 0}, value=${width}`]: null,
  };
}

function getMocksOfTopBar(): Record<string, ReactNode> {
  const { heightNum } = progressLineShape();
  const growing = <Div flexGrow heightNum={heightNum} {...progressGradient} />;
  const wide = <Div widthNum={TRACK_WIDTH} heightNum={heightNum} {...progressGradient} />;
  const inView = (content: ReactNode) => (
    <ViewTrack>
      <View style={clippingFill}>{content}</View>
    </ViewTrack>
  );
  const inAnimatedView = (content: ReactNode) => (
    <ViewTrack>
      <Animated.View style={{ ...clippingFill, height: heightNum }}>{content}</Animated.View>
    </ViewTrack>
  );
  return {
    '--- Actual TopBarProgressLine (not V2) ---': null,
    'O) TopBarProgressLine static mode (widthNum=260)': (
      <InRow>
        <TopBarProgressLine progress={PROGRESS} widthNum={TRACK_WIDTH} />
      </InRow>
    ),
    'P) TopBarProgressLine TIMER mode (5000ms)': (
      <InRow>
        <TopBarProgressLine progress={PROGRESS} widthNum={TRACK_WIDTH} timerDurationMs={TIMER_MS} />
      </InRow>
    ),
    'Q) flexGrow gradient inside View (timer mode pattern)': inView(growing),
    'R) Explicit widthNum gradient (should work)': inView(wide),
    'S) Animated box of fixed width (104)': inAnimatedView(growing),
    'T) Animated box with an explicit gradient width': inAnimatedView(wide),
  };
}

/** A row, in which the progress bar grows to the full width. */
function InRow({ children }: { children: ReactNode }): ReactElement {
  return (
    <Div flexDirection widthNum={TRACK_WIDTH}>
      {children}
    </Div>
  );
}
