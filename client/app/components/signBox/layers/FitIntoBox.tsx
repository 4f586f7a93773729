import type { ReactElement } from 'react';
import type { TextStyle } from 'react-native';
import { TextLines } from '@/components/generic/text/TextLines';
import { splitIntoLines } from '@/layout/text/splitIntoLines';
import { getTextLengthEstimate } from '@/layout/text/textWidth';

interface FitIntoBoxProps {
  text: string;
  width: number;
  height: number;
  baseFontSize: number;
  minFontSize?: number;
  maxFontSize?: number;
  fontFamily?: string;
  color?: string;
  textAlign?: TextStyle['textAlign'];
  lineHeight?: number;
  dontCenter?: boolean;
  /** Fraction of the usable width that the text may fill. */
  safetyMargin?: number;
  /** Fraction of the box's width that is usable. */
  maxWidthRatio?: number;
  /** The text that determines the font size, if several boxes share one. */
  referenceText?: string;
  /** Added to error messages. */
  debugId?: string;
}

/** Shows a text in the largest font size that fits its box. */
export function FitIntoBox(props: FitIntoBoxProps): ReactElement {
  const { text, width, fontFamily = 'normal', maxWidthRatio = 0.75, debugId } = props;
  const maxWidth = width * maxWidthRatio;
  const fontSize = getFittingFontSize(props, maxWidth);
  const fail = (code: string) => {
    throw new Error(debugId ? `${code} (${debugId})` : code);
  };
  if (!fontSize) fail('FitIntoBox fontSize');
  if (!maxWidth) fail('FitIntoBox maxWidth');
  const { color, textAlign, lineHeight, dontCenter } = props;
  return (
    <TextLines
      lines={splitIntoLines({ text, fontSize, fontFamily, maxWidth }).split('\n')}
      {...{ text, fontSize, maxWidth, fontFamily, color, textAlign, lineHeight, dontCenter }}
    />
  );
}

function getFittingFontSize(props: FitIntoBoxProps, maxWidth: number): number {
  const { baseFontSize, minFontSize = 0, maxFontSize = Number.POSITIVE_INFINITY } = props;
  const { referenceText = props.text, fontFamily = 'normal', safetyMargin = 0.9 } = props;
  const textWidth = baseFontSize > 0 ? getTextLengthEstimate(referenceText, fontFamily, baseFontSize) : 0;
  const scale = textWidth > 0 ? Math.min(1, (maxWidth * safetyMargin) / textWidth) : 1;
  return Math.min(Math.max(baseFontSize * scale, minFontSize), maxFontSize);
}
