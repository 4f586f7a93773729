import type { ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { useTopics } from '@/components/generic/useTopics';
import { taskHeader } from '@/layout/learnScreen/taskLayoutParams';
import { palette } from '@/layout/palette';
import { fs } from '@/layout/units';
import { getHeaderContent, headerSplitParams } from './getHeaderContent';

/** The instruction of the task, between the sign and the answers. */
export function TaskHeader(): ReactNode {
  useTopics('Changed task/instruction/info-screen');
  const lines = getHeaderContent();
  if (!lines) return null;
  const { verticalPaddingHeaderSectionCW: padding, verticalSkewHeaderCW: skew } = taskHeader;
  return (
    <Div
      role="heading"
      makeStandardWidth
      putSelfCenterHorizontal
      putContentCenter
      paddingTopCW={padding / 2 + skew}
      paddingBottomCW={padding / 2 - skew}
    >
      {lines.map((line, index) => (
        <Div
          // biome-ignore lint/suspicious/noArrayIndexKey: a line is its place
          key={index}
          text={typeof line === 'string' || Array.isArray(line) ? line : [line]}
          makeScreenWidth
          textAlignCenter
          fontSizeFS={taskHeader.fontSizeHeadersFS}
          boldLevel={headerSplitParams.boldLevel}
          fontWeight={headerSplitParams.fontWeight}
          marginTopNum={index > 0 ? fs(taskHeader.marginTopHeaderLine2FS) : undefined}
          color={palette.headline}
        />
      ))}
    </Div>
  );
}
