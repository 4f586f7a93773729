import type { ReactElement } from 'react';
import { Text } from 'react-native';
import { maxFontScaleDefault } from '@/layout/fontScale';
import { splitIntoLines } from '@/layout/text/splitIntoLines';
import { cw } from '@/layout/units';
import type { TransResult } from '@/texts/table/entries';
import { addBoldTextSections } from '@/texts/textSections';
import { getRawTrans, trans } from '@/texts/trans';
import type { DivProps, DivStyle } from './DivProps';
import { getSizeToEstimate } from './fontScaleLimit';
import { pickViewProps, renderBox } from './renderBox';
import { renderText } from './renderText';
import { splitOffLetters } from './splitStyle';

/** Renders the text of a `Div`, in a box of its own if it is pressable or aligned. */
export function renderTextElement(props: DivProps, style: DivStyle): ReactElement {
  const textProps = {
    children: renderText(getText(props, style)),
    numberOfLines: props.numberOfLines,
    maxFontSizeMultiplier: props.maxFontScale ?? maxFontScaleDefault,
    // Android would balance the lines, but the layout expects full ones
    textBreakStrategy: 'simple',
  } as const;
  const overflow = props.numberOfLines ? 'hidden' : 'visible';
  if (props.onPress || style.justifyContent || style.alignItems) {
    const [letterStyle, boxStyle] = splitOffLetters(style);
    const textStyle = { ...letterStyle, overflow, flexShrink: 1 } as const;
    return renderBox(props, { overflow: 'visible', ...boxStyle }, <Text {...textProps} style={textStyle} />);
  }
  return <Text {...pickViewProps(props)} {...textProps} style={{ overflow, ...style }} />;
}

function getText(props: DivProps, style: DivStyle): TransResult | null | undefined {
  const { textId, boldLevelHighlightedSegments: boldLevel } = props;
  const getTextOfId = boldLevel === undefined ? trans : getRawTrans;
  const text = textId ? getTextOfId(textId) : props.text;
  const lines = props.balanceLines && typeof text === 'string' ? balance(text, props, style) : text;
  return boldLevel === undefined ? lines : addBoldTextSections(lines, boldLevel);
}

function balance(text: string, props: DivProps, style: DivStyle): string {
  const { balanceLinesMaxWidthNum, balanceLinesMaxWidthCW } = props;
  const widths = [
    balanceLinesMaxWidthNum,
    balanceLinesMaxWidthCW && cw(balanceLinesMaxWidthCW),
    style.maxWidth,
    style.width,
  ];
  return splitIntoLines({
    text,
    fontFamily: style.fontFamily ?? 'Regular',
    fontSize: getSizeToEstimate(style.fontSize!, props.maxFontScale),
    maxWidth: widths.find((width): width is number => typeof width === 'number'),
  });
}
