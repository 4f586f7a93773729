import { type ReactElement, useEffect, useState } from 'react';
import { View } from 'react-native';
import { Div } from '@/components/generic/Div';
import { palette } from '@/layout/palette';
import { trans } from '@/texts/trans';

const SHARE_OF_WIDTH = 0.8;
const words = [
  { afterMs: 500, text: 'The sign is loading …' },
  { afterMs: 3000, text: 'The sign is still loading. Are you online?' },
] as const;

/** A loading message behind the pictures, visible until one has loaded. */
export function StillLoadingLayer({ width, height }: { width: number; height: number }): ReactElement | null {
  const [text, setText] = useState<(typeof words)[number]['text']>();
  useEffect(() => {
    const timers = words.map((word) => setTimeout(() => setText(word.text), word.afterMs));
    return () => timers.forEach(clearTimeout);
  }, []);
  if (!text) return null;
  return (
    <View aria-hidden style={{ width, height, alignItems: 'center', justifyContent: 'center' }}>
      <Div
        text={trans(text)}
        fontSizeFS={14}
        color={palette.text}
        maxWidthNum={width * SHARE_OF_WIDTH}
        textAlignCenter
      />
    </View>
  );
}
