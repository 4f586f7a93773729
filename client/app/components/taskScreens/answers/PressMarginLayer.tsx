import type { ReactElement, ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { Clickable } from '@/components/generic/Clickable';
import { pressAnswer } from '@/components/signBox/pressAnswer';

/** In browsers the second of two quick presses would mark the text. */
export const unselectable = { userSelect: 'none' } as ViewStyle;

interface PressMarginLayerProps {
  answer: { click(): void };
  /** A press takes it back. */
  isPicked: boolean;
  /** Not any more once the task has been answered. */
  canBePressed: boolean;
  /** What a screen reader says of the answer as long as it can be pressed. */
  spokenText: string;
  /** Margins that belong to the answer, in pixels. */
  padHorizontalNum?: number;
  padVerticalNum?: number;
  children: ReactNode;
}

/** Makes an answer easy to hit: the room around it belongs to it. */
export function PressMarginLayer(props: PressMarginLayerProps): ReactElement {
  const { answer, isPicked, canBePressed, spokenText, padHorizontalNum, padVerticalNum, children } = props;
  return (
    <Clickable
      onPress={canBePressed ? () => pressAnswer(answer, isPicked) : undefined}
      aria-label={canBePressed ? spokenText : undefined}
      style={{ ...unselectable, paddingHorizontal: padHorizontalNum, paddingVertical: padVerticalNum }}
    >
      <View style={{ pointerEvents: 'none' }}>{children}</View>
    </Clickable>
  );
}
