import type { ReactElement } from 'react';
import type { TaskOption } from '@/state/tasks/TaskOption';
import { type AnswerLook, getPressOfOption, getSpokenAnswer } from './answerState';
import { GlossOption } from './GlossOption';
import { PopIn } from './PopIn';
import { PressMarginLayer } from './PressMarginLayer';

/** A chip that the learner has put into the answer. A press takes it back. */
export function PickedChip({
  option,
  look,
  sf,
}: {
  option: TaskOption;
  look: AnswerLook;
  sf?: number;
}): ReactElement {
  return (
    <PressMarginLayer
      onPress={getPressOfOption(option)}
      spokenText={getSpokenAnswer(option.getText(), 'selected')}
    >
      <PopIn>
        <GlossOption text={option.getText()} look={look} sf={sf} />
      </PopIn>
    </PressMarginLayer>
  );
}
