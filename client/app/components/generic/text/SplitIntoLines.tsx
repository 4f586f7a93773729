import type { ReactElement } from 'react';
import { splitBetweenLines } from '@/layout/text/splitBetweenLines';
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
  // A text of four lines counts as three that are packed tighter
  const lineCount = splitIntoLineArr({ str1: text, fontFamily1: fontFamily, fontSize, maxWidth }).length;
  const factor = [sf1Line, sf2Lines, sf3Lines][lineCount - 1] || 1;
  const size = fontSize * factor;
  return (
    <TextLines
      {...props}
      fontSize={size}
      lineHeight={lineHeight && lineHeight * factor}
      lines={splitBetweenLines({ str: text, fontFamily, fontSize: size, maxWidth })}
    />
  );
}
