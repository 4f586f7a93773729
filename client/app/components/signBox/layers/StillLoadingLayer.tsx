import { type ReactElement, useEffect, useState } from 'react';
import { View } from 'react-native';
import { Div } from '@/components/generic/Div';
import { trans } from '@/texts/trans';

const MS_WITHOUT_A_WORD = 3000;
const SHARE_OF_WIDTH = 0.8;

/** Lies under the pictures, so only who waits for them long reads it: in a train, for example. */
export function StillLoadingLayer({ width, height }: { width: number; height: number }): ReactElement | null {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), MS_WITHOUT_A_WORD);
    return () => clearTimeout(timer);
  }, []);
  if (!isLate) return null;
  return (
    <View aria-hidden style={{ width, height, alignItems: 'center', justifyContent: 'center' }}>
      <Div
        text={trans('The sign is still loading. Are you online?')}
        fontSizeFS={14}
        color="#494949"
        maxWidthNum={width * SHARE_OF_WIDTH}
        textAlignCenter
      />
    </View>
  );
}
