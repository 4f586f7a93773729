import type { ReactElement, ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { Clickable } from '@/components/generic/Clickable';
import { pressAnswer } from '@/components/signBox/pressAnswer';
import { gState } from '@/state/core/gState';

/** Prevents a double press from selecting text in browsers. */
export const unselectable = { userSelect: 'none' } as ViewStyle;

interface PressMarginLayerProps {
  answer: { click(): void };
  /** The answer is picked: a press undoes that. */
  isPicked: boolean;
  /** False after the task was answered. */
  canBePressed: boolean;
  /** Spoken label of an answer that can be pressed. */
  spokenText: string;
  /** Name of the press in error reports. */
  recordedAs?: string;
  /** Margins that belong to the press area, in pixels. */
  padHorizontalNum?: number;
  padVerticalNum?: number;
  children: ReactNode;
}

/** The focus ring is drawn inside the margin, because the next answer would cover it. */
const outlineOffset = -3;

/** Extends the press area of an answer by its margins. */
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
