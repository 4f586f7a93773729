import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';

export interface SetupNeededProps {
  title?: string;
  subtitle?: string;
  missing?: string | string[];
}

/** Tells developers which setting is missing. Not translated. */
export function SetupNeededScreen({
  title = 'More setup is needed',
  subtitle = 'This screen cannot work yet for this country/app setup.',
  missing = [],
}: SetupNeededProps): ReactElement {
  const lines = [missing].flat().filter(Boolean);
  return (
    <Div
      makeScreenSize
      putSelfCenterHorizontal
      putContentCenter
      backgroundColor="white"
      paddingHorizontalCW={24}
    >
      <Div text={title} fontSizeFS={26} textAlignCenter />
      <Div text={subtitle} fontSizeFS={16} textAlignCenter marginTopCW={12} />
      <Div marginTopCW={24} paddingCW={16} borderRadiusCW={12} borderWidthCW={1} borderColor="#D5D7DA">
        <Div text="Missing setup:" makeBold />
        <Div text={lines.join('\n') || 'Missing setup: (unknown)'} marginTopCW={8} />
      </Div>
    </Div>
  );
}
