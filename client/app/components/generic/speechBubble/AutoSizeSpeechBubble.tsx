import { type ReactElement, useState } from 'react';
import { type LayoutChangeEvent, type TextStyle, View, type ViewStyle } from 'react-native';
import { Div } from '@/components/generic/Div';
import { palette } from '@/layout/palette';
import { cw } from '@/layout/units';
import type { TransResult } from '@/texts/table/entries';
import type { TailSide } from './buildSpeechBubblePath';
import { getSpeechBubbleLayout, SpeechBubbleSvg } from './SpeechBubbleSvg';

interface SpeechBubbleProps {
  /** The bubble's text. One of the two is needed; `content` wins. */
  content?: TransResult | null;
  text?: TransResult | null;
  /** Largest width of the text with its padding. */
  maxWidthCW?: number;
  minWidthCW?: number;
  paddingHorizontalCW?: number;
  paddingVerticalCW?: number;
  paddingLeftCW?: number;
  paddingRightCW?: number;
  paddingTopCW?: number;
  paddingBottomCW?: number;
  fontSizeFS?: number;
  lineHeightFS?: number;
  /** Highest system font scale that enlarges the text. No limit by default. */
  maxFontScale?: number;
  color?: string;
  fontFamily?: string;
  fontWeight?: TextStyle['fontWeight'];
  textAlign?: TextStyle['textAlign'];
  fill?: string;
  stroke?: string;
  strokeWidthCW?: number;
  tailHeightCW?: number;
  tailWidthCW?: number;
  tailSide?: TailSide;
  tailXFraction?: number;
  tailYFraction?: number;
  borderRadiusCW?: number;
  style?: ViewStyle;
}

const HEIGHT_BEFORE_MEASURING_CW = 64;

/** Rounds to whole pixels. */
export function px(value: number): number {
  return Math.floor(value + 0.5);
}

/** A speech bubble that fits its text: it measures the text first, then draws the outline around it. */
export function AutoSizeSpeechBubble(props: SpeechBubbleProps): ReactElement {
  const { maxWidthCW = 300, minWidthCW, paddingHorizontalCW = 16, paddingVerticalCW = 12 } = props;
  const { strokeWidthCW = 3, tailHeightCW = 12, tailWidthCW = 10, tailSide = 'bottom' } = props;
  const content = props.content ?? props.text;
  if (content === undefined || content === null) {
    throw new Error('AutoSizeSpeechBubble requires `content` or `text`');
  }

  const [box, setBox] = useState<{ w: number; h: number }>();
  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent): void {
    const w = px(layout.width);
    const h = px(layout.height);
    if (Number.isFinite(w + h) && (w !== box?.w || h !== box.h)) setBox({ w, h });
  }

  const maxWidth = px(cw(maxWidthCW));
  const minWidth = minWidthCW && px(cw(minWidthCW));
  const bodyW = box?.w ?? (minWidth || maxWidth);
  const bodyH = box?.h ?? px(cw(HEIGHT_BEFORE_MEASURING_CW));
  const tailLen = Math.max(2, px(cw(tailHeightCW)));
  const layout = getSpeechBubbleLayout({ bodyW, bodyH, tailLen, tailSide });
  const paddingLeft = px(cw(props.paddingLeftCW ?? paddingHorizontalCW));
  const paddingRight = px(cw(props.paddingRightCW ?? paddingHorizontalCW));

  return (
    <View style={[{ width: layout.totalW, height: layout.totalH, opacity: box ? 1 : 0 }, props.style]}>
      <SpeechBubbleSvg
        bodyW={bodyW}
        bodyH={bodyH}
        tailSide={tailSide}
        tailW={Math.max(2, px(cw(tailWidthCW)))}
        tailLen={tailLen}
        tailXFraction={props.tailXFraction}
        tailYFraction={props.tailYFraction}
        borderRadius={px(cw(props.borderRadiusCW ?? 28))}
        fill={props.fill}
        stroke={props.stroke}
        strokeWidth={Math.max(1, px(cw(strokeWidthCW)))}
      />
      {/* As wide as the text may get, so that a longer text is free to widen the bubble. */}
      <View
        style={{
          position: 'absolute',
          left: layout.contentOffsetX,
          top: layout.contentOffsetY,
          width: maxWidth,
          alignItems: 'flex-start',
          pointerEvents: 'none',
        }}
      >
        <View
          onLayout={onLayout}
          style={{
            maxWidth,
            minWidth,
            paddingLeft,
            paddingRight,
            paddingTop: px(cw(props.paddingTopCW ?? paddingVerticalCW)),
            paddingBottom: px(cw(props.paddingBottomCW ?? paddingVerticalCW)),
            alignItems: 'center',
            justifyContent: 'center',
          }}
        >
          <Div
            text={content}
            role="heading"
            fontSizeFS={props.fontSizeFS ?? 15}
            lineHeightFS={props.lineHeightFS}
            maxFontScale={props.maxFontScale ?? 0}
            color={props.color ?? palette.headline}
            fontFamily={props.fontFamily}
            fontWeight={props.fontWeight}
            // Balanced lines keep the bubble narrow
            balanceLines
            balanceLinesMaxWidthNum={maxWidth - paddingLeft - paddingRight}
            extraStyleParams={{ textAlign: props.textAlign ?? 'center' }}
          />
        </View>
      </View>
    </View>
  );
}
