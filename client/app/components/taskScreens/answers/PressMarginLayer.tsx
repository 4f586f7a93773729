import type { ReactElement, ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { Clickable } from '@/components/generic/Clickable';
import { pressAnswer } from '@/components/signBox/pressAnswer';
import { gState } from '@/state/core/gState';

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
  /** How reports of errors call a press. */
  recordedAs?: string;
  /** Margins that belong to the answer, in pixels. */
  padHorizontalNum?: number;
  padVerticalNum?: number;
  children: ReactNode;
}

/** The ring around the answer that has the keyboard stays in its margin: the next answer would cover it. */
const outlineOffset = -3;

/** Makes an answer easy to hit: the room around it belongs to it. */
export function PressMarginLayer(props: PressMarginLayerProps): ReactElement {
  const { answer, isPicked, canBePressed, spokenText, recordedAs } = props;
  const { padHorizontalNum, padVerticalNum, children } = props;
  const press = () => {
    if (recordedAs) gState.buttonPressHistory.push(`${recordedAs} <${gState.activePage}>`);
    pressAnswer(answer, isPicked);
  };
  return (
    <Clickable
      onPress={canBePressed ? press : undefined}
      aria-label={canBePressed ? spokenText : undefined}
      style={{
        ...unselectable,
        outlineOffset,
        paddingHorizontal: padHorizontalNum,
        paddingVertical: padVerticalNum,
      }}
    >
      <View style={{ pointerEvents: 'none' }}>{children}</View>
    </Clickable>
  );
}
