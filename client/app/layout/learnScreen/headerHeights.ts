import { getDrawnSize } from '@/layout/fontScale';
import { cw, fs } from '@/layout/units';
import { taskLayoutParams } from './taskLayoutParams';

const LINE_HEIGHT_IN_HEADER_BAND = 1.35;

function countHeaderLines(): number {
  const lines = globalThis.getHeaderContent?.();
  return lines ? Math.max(1, lines.length) : 0;
}

/** Returns the text height of the band above instructions and info screens. */
export function getHeaderBandTextHeight(): number {
  const { fontSizeHeadersFS } = taskLayoutParams.taskHeader;
  return countHeaderLines() * getDrawnSize(fontSizeHeadersFS * LINE_HEIGHT_IN_HEADER_BAND);
}

/** Returns the height of the header inside a task, including paddings. */
export function getTaskInternalHeaderHeightEstimate(): number {
  const lines = countHeaderLines();
  if (lines === 0) return 0;
  const { defaultWhiteSpaceAboveHeaderSectionCW, taskHeader } = taskLayoutParams;
  const lineHeight = getDrawnSize(taskHeader.fontSizeHeadersFS * taskHeader.lineHeightHeaderMultiplier);
  return (
    cw(defaultWhiteSpaceAboveHeaderSectionCW) +
    cw(taskHeader.verticalPaddingHeaderSectionCW) +
    lines * lineHeight +
    (lines - 1) * fs(taskHeader.marginTopHeaderLine2FS)
  );
}
