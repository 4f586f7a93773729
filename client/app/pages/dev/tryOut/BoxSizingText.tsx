import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { Box } from '@/components/signBox/Box';
import { cw } from '@/layout/units';
import { getLU } from '@/state/content/languageUnits';

/** Compares a box whose height follows from its width with one that has both. */
export function BoxSizingText(): ReactElement {
  const videoId = getLU('B')?.getVideoId();
  return (
    <Div divId="d6624" flexGrow putContentCenter makeRandomColor gapCW={20}>
      <Div divId="d642" flexDirection>
        <Box videoId={videoId} width={cw(300)} addOutlineBox />
      </Div>
      <Div divId="d643" flexDirection>
        <Box videoId={videoId} width={cw(150)} height={cw(175)} showCaption />
      </Div>
    </Div>
  );
}
