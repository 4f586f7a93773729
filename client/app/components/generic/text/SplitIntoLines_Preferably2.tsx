import type { ReactElement } from 'react';
import { calculateOptimalLayout } from './preferTwoLines';
import { checkLineTextProps, type LineTextProps, TextLines } from './TextLines';

interface Props extends LineTextProps {
  /** Largest share by which the font may shrink to fit the text on two balanced lines. */
  maxPercentReduction: number;
  minSecondLinePercent?: number;
  minLastLinePercent?: number;
}

/** A header on two balanced lines, if possible. */
export function SplitIntoLines_Preferably2(props: Props): ReactElement {
  checkLineTextProps(props);
  const { fontSize, lineHeight, maxPercentReduction, debugId } = props;
  if (maxPercentReduction === undefined) {
    throw new Error(`maxPercentReduction required${debugId ? ` (${debugId})` : ''}`);
  }
  const { fontFamily = 'Regular', minSecondLinePercent = 0.35, minLastLinePercent = 0.7 } = props;
  const layout = calculateOptimalLayout({ ...props, fontFamily, minSecondLinePercent, minLastLinePercent });
  return (
    <TextLines
      {...props}
      fontSize={layout.fontSize}
      lineHeight={lineHeight && lineHeight * (layout.fontSize / fontSize)}
      lines={layout.lineArr}
    />
  );
}
