import type { ReactElement } from 'react';
import type { TaskOption } from '@/state/tasks/TaskOption';
import { type AnswerLook, getIfCanBeAnswered, getSpokenAnswer } from './answerState';
import { GlossOption } from './GlossOption';
import { PopIn } from './PopIn';
import { PressMarginLayer } from './PressMarginLayer';

interface PickedChipProps {
  option: TaskOption;
  look: AnswerLook;
  /** Scale factor. */
  sf?: number;
}

/** A chip that the learner has put into the answer. A press takes it back. */
export function PickedChip({ option, look, sf }: PickedChipProps): ReactElement {
  return (
    <PressMarginLayer
      answer={option}
      isPicked
      canBePressed={getIfCanBeAnswered()}
      spokenText={getSpokenAnswer(option.getText(), true)}
      recordedAs={`GlossOpn ${option.getText()}`}
    >
      <PopIn>
        <GlossOption text={option.getText()} look={look} sf={sf} />
      </PopIn>
    </PressMarginLayer>
  );
}
