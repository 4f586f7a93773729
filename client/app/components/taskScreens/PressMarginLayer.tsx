import type { ReactElement, ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { Clickable } from '@/components/generic/Clickable';

/** In browsers the second of two quick presses would mark the text. */
export const unselectable = { userSelect: 'none' } as ViewStyle;

interface PressMarginLayerProps {
  /** Without it there is nothing to press. */
  onPress?: () => void;
  /** What a screen reader says of the answer as long as it can be pressed. */
  spokenText: string;
  /** Margins that belong to the answer, in pixels. */
  padHorizontalNum?: number;
  padVerticalNum?: number;
  children: ReactNode;
}

/** Makes an answer easy to hit: the room around it belongs to it. */
export function PressMarginLayer(props: PressMarginLayerProps): ReactElement {
  const { onPress, spokenText, padHorizontalNum, padVerticalNum, children } = props;
  return (
    <Clickable
      onPress={onPress}
      aria-label={onPress && spokenText}
      style={{ ...unselectable, paddingHorizontal: padHorizontalNum, paddingVertical: padVerticalNum }}
    >
      <View style={{ pointerEvents: 'none' }}>{children}</View>
    </Clickable>
  );
}
