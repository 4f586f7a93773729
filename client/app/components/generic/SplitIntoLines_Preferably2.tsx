import type { ReactElement } from 'react';
import { getSizeToDraw, getSizeToEstimate } from './fontScaleLimit';
import { calculateOptimalLayout } from './preferTwoLines';
import { checkLineTextProps, type LineTextProps, TextLines } from './TextLines';

interface Props extends LineTextProps {
  /** The font may shrink by this share to bring the text onto two balanced lines. */
  maxPercentReduction: number;
  minSecondLinePercent?: number;
  minLastLinePercent?: number;
}

/** A header on two balanced lines, if it can be had. */
export function SplitIntoLines_Preferably2(props: Props): ReactElement {
  checkLineTextProps(props);
  const { fontSize, lineHeight, maxPercentReduction, debugId } = props;
  if (maxPercentReduction === undefined) {
    throw new Error(`maxPercentReduction required${debugId ? ` (${debugId})` : ''}`);
  }
  const { fontFamily = 'Regular', minSecondLinePercent = 0.35, minLastLinePercent = 0.7 } = props;
  const sizeToEstimate = getSizeToEstimate(getSizeToDraw(fontSize));
  const layout = calculateOptimalLayout({
    ...props,
    fontFamily,
    fontSize: sizeToEstimate,
    minSecondLinePercent,
    minLastLinePercent,
  });
  const reduction = layout.fontSize / sizeToEstimate;
  return (
    <TextLines
      {...props}
      fontSize={fontSize * reduction}
      lineHeight={lineHeight && lineHeight * reduction}
      lines={layout.lineArr}
    />
  );
}
