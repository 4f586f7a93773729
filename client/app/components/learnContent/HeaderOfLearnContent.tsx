import type { ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { useTopics } from '@/components/generic/useTopics';
import { getHeaderContent } from '@/components/taskScreens/getHeaderContent';
import { heightLearnContentHeader } from '@/layout/learnScreen/learnContentHeights';
import { taskLayoutParams } from '@/layout/learnScreen/taskLayoutParams';
import { palette } from '@/layout/palette';
import { fs, widthMainLearnContent } from '@/layout/units';
import { gState } from '@/state/core/gState';
import type { Task } from '@/state/tasks/Task';

/** The headline above info screens and encouragements. Tasks and instructions have their own. */
export function HeaderOfLearnContent({ activeTask }: { activeTask?: Task | null }): ReactNode {
  useTopics('Changed task/instruction/info-screen');
  if (activeTask ?? gState.activeTask) return null;
  const lines = getHeaderContent();
  if (!lines?.length) return null;
  const { fontSizeHeadersFS, marginTopHeaderLine2FS } = taskLayoutParams.taskHeader;
  return (
    <Div
      role="heading"
      minWidthNum={widthMainLearnContent()}
      minHeightNum={heightLearnContentHeader()}
      paddingTopCW={20}
      paddingBottomCW={10}
      putSelfCenterHorizontal
      justifyContent="center"
    >
      {lines.map((line, index) => (
        <Div
          // biome-ignore lint/suspicious/noArrayIndexKey: lines have no identity but their place
          key={index}
          text={[line].flat()}
          fontFamily="Regular"
          fontSizeFS={fontSizeHeadersFS}
          color={palette.headline}
          textAlignCenter
          marginTopNum={index > 0 ? fs(marginTopHeaderLine2FS) : 0}
        />
      ))}
    </Div>
  );
}

globalThis.HeaderOfLearnContent = HeaderOfLearnContent;
