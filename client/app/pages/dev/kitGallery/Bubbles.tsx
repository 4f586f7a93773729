import type { ReactElement } from 'react';
import { AutoSizeSpeechBubble } from '@/components/generic/speechBubble/AutoSizeSpeechBubble';
import { Caption } from './Caption';

const long = 'Hi, I am Nila! I will show you around, and we will learn your very first signs together.';

export function Bubbles(): ReactElement {
  return (
    <>
      <Caption text="short" />
      <AutoSizeSpeechBubble text="Hi!" />
      <Caption text="long" />
      <AutoSizeSpeechBubble text={long} />
      <Caption text="tail on the left" />
      <AutoSizeSpeechBubble text="What is your name?" tailSide="left" tailYFraction={0.52} />
      <Caption text="filled, with the tail at the far right" />
      <AutoSizeSpeechBubble text={long} maxWidthCW={220} fill="#E9FCFE" tailXFraction={1} />
      <Caption text="fixed width" />
      <AutoSizeSpeechBubble text="Yes." minWidthCW={260} maxWidthCW={260} borderRadiusCW={90} />
    </>
  );
}
