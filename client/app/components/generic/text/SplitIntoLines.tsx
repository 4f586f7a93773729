import type { ReactElement } from 'react';
import { splitIntoLineArr } from '@/layout/text/splitIntoLineArr';
import { checkLineTextProps, type LineTextProps, TextLines } from './TextLines';

interface SplitIntoLinesProps extends LineTextProps {
  /** Font scale factors for texts of one, two or three lines. */
  sf1Line?: number;
  sf2Lines?: number;
  sf3Lines?: number;
}

/** A text split into lines by estimated widths. */
export function SplitIntoLines(props: SplitIntoLinesProps): ReactElement {
  checkLineTextProps(props);
  const { text, fontSize, maxWidth, fontFamily = 'Regular', lineHeight, sf1Line, sf2Lines, sf3Lines } = props;
  const split = (size: number) =>
    splitIntoLineArr({ str1: text, fontFamily1: fontFamily, fontSize: size, maxWidth });
  const lines = split(fontSize);
  const factor = [sf1Line, sf2Lines, sf3Lines][lines.length - 1];
  if (!factor) return <TextLines {...props} lines={lines} />;
  const smaller = { fontSize: fontSize * factor, lineHeight: lineHeight && lineHeight * factor };
  return <TextLines {...props} {...smaller} lines={split(smaller.fontSize)} />;
}
