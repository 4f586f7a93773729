import type { ReactElement } from 'react';
import { Text, type TextStyle, View } from 'react-native';
import { getSizeToRender } from '@/components/generic/div/fontScaleLimit';
import { getReadableColor } from '@/components/generic/div/getReadableColor';
import { normalizeFontFamilyKey } from '@/components/generic/div/normalizeFontFamilyKey';
import { renderText } from '@/components/generic/div/renderText';
import { maxFontScaleDefault } from '@/layout/fontScale';
import type { TextPiece } from '@/texts/textSections';

/** Common properties of texts that the app splits into lines itself. Sizes are pixels. */
export interface LineTextProps {
  text: string;
  fontSize: number;
  maxWidth: number;
  fontFamily?: string;
  fontWeight?: TextStyle['fontWeight'];
  color?: string;
  textAlign?: TextStyle['textAlign'];
  lineHeight?: number;
  dontCenter?: boolean;
  marginTop?: number;
  marginBottom?: number;
  marginLeft?: number;
  marginRight?: number;
  /** Added to error messages. */
  debugId?: string;
}

/** Throws if a text can't be split into lines. */
export function checkLineTextProps({
  text,
  fontSize,
  maxWidth,
  fontFamily = 'Regular',
  debugId,
}: LineTextProps): void {
  const fail = (code: string) => {
    throw new Error(debugId ? `${code} (${debugId})` : code);
  };
  if (!fontSize || !fontFamily) fail('580e03b5e6');
  if (!text) fail('c0928ac511');
  if (!maxWidth) fail('a7c8870b2e');
  if (typeof text !== 'string') fail('403447daea');
}

interface TextLinesProps extends LineTextProps {
  lines: (string | TextPiece[])[];
}

export function TextLines(props: TextLinesProps): ReactElement {
  const {
    lines,
    dontCenter,
    fontFamily = 'Regular',
    marginTop,
    marginBottom = 0,
    marginLeft,
    marginRight,
  } = props;
  const { fontSize, fontWeight, color, textAlign, lineHeight } = props;
  const margins = {
    marginTop,
    marginBottom,
    marginLeft,
    marginRight: dontCenter ? 'auto' : marginRight,
  } as const;
  const sides = dontCenter ? {} : ({ marginHorizontal: 'auto' } as const);
  const font = {
    fontSize: getSizeToRender(fontSize),
    fontFamily: normalizeFontFamilyKey(fontFamily),
    fontWeight,
    color: getReadableColor(color),
    textAlign,
    lineHeight: lineHeight && getSizeToRender(lineHeight),
  };
  return (
    <View style={{ ...margins, ...(!dontCenter && { justifyContent: 'center', alignItems: 'center' }) }}>
      {lines.map((line, index) => (
        <Text
          // biome-ignore lint/suspicious/noArrayIndexKey: a line is its place
          key={index}
          style={{ ...font, ...sides }}
          maxFontSizeMultiplier={maxFontScaleDefault}
          textBreakStrategy="simple"
        >
          {renderText(line)}
        </Text>
      ))}
    </View>
  );
}
