import { Component, type ReactElement } from 'react';
import { type LayoutChangeEvent, Text, View } from 'react-native';
import { getTextLengthEstimate } from '@/layout/text/textWidth';
import { recordWidth } from './measuredLetterLengthData';

interface Props {
  text: string;
  fontFamily: string;
  fontSize: number;
}

interface State {
  width?: number;
  height?: number;
}

const MARGIN_TOP = 15;
const REFRESH_DELAYS_MS = [5000, 10_000];
/** Ignores lower ratios, which come from texts that aren't measured yet. */
const SMALLEST_USEFUL_RATIO = 0.75;

/** Shows a text, a bar of its estimated width, and the measured numbers. */
export class TextSizeTest extends Component<Props, State> {
  state: State = {};
  private timers: ReturnType<typeof setTimeout>[] = [];

  componentWillUnmount(): void {
    this.timers.forEach(clearTimeout);
  }

  private readonly onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    const { text, fontFamily, fontSize } = this.props;
    recordWidth(text, fontFamily, fontSize, width);
    this.setState({ width, height });
    this.timers = REFRESH_DELAYS_MS.map((ms) => setTimeout(() => this.forceUpdate(), ms));
  };

  render(): ReactElement {
    const { text, fontFamily, fontSize } = this.props;
    const widthEstimate = getTextLengthEstimate(text, fontFamily, fontSize);
    return (
      <View style={{ marginTop: MARGIN_TOP, alignItems: 'center' }}>
        <Text
          onLayout={this.onLayout}
          maxFontSizeMultiplier={1}
          style={{ fontSize, fontFamily, lineHeight: fontSize, backgroundColor: 'yellow' }}
        >
          {text}
        </Text>
        <View style={{ width: widthEstimate, height: fontSize, backgroundColor: 'blue' }}>
          <Text numberOfLines={1} style={{ color: 'white' }}>
            {widthEstimate}
          </Text>
        </View>
        <Text>{this.textStats(widthEstimate).join('\n')}</Text>
      </View>
    );
  }

  private textStats(widthEstimate: number): string[] {
    const { text, fontFamily, fontSize } = this.props;
    const { width, height } = this.state;
    const letterWidth = width && width / text.length;
    return [
      `fontSize ${fontSize}`,
      `fontFamily ${fontFamily}`,
      `height ${height}`,
      `width ${width}`,
      `width/estimate ${width && (width / widthEstimate).toFixed(4)}`,
      `average-ish width/estimate ${width && noteRatio(width / widthEstimate).toFixed(4)}`,
      `averageLetterWidth ${letterWidth?.toPrecision(3)}`,
      `widthToFontSizeRatio ${letterWidth && (letterWidth / fontSize).toPrecision(3)}`,
      `heightToFontSizeRatio ${height && (height / fontSize).toPrecision(3)}`,
      `char ${text.charAt(0)}`,
      `char-code ${text.charCodeAt(0)}`,
    ];
  }
}

/** Adds a ratio, and returns the mean of all ratios since launch. */
function noteRatio(ratio: number): number {
  globalThis.widthToEstimate ??= [];
  globalThis.widthToEstimate.push(ratio);
  const ratios = globalThis.widthToEstimate.filter((other) => other > SMALLEST_USEFUL_RATIO);
  return ratios.reduce((sum, other) => sum + other, 0) / ratios.length;
}
