import { getTaskOptionState, type OptionState } from '@/components/signBox/optionState';
import { pressAnswer } from '@/components/signBox/pressAnswer';
import { gState } from '@/state/core/gState';
import type { TaskOption } from '@/state/tasks/TaskOption';
import { trans } from '@/texts/trans';

/** By these names the tables of looks know an answer. */
export type AnswerLook = 'default' | 'selected' | 'correct' | 'wrong';

export function getAnswerLook(option: TaskOption): AnswerLook {
  return getTaskOptionState(option) ?? 'default';
}

export function getSpokenAnswer(text: string, state: OptionState | AnswerLook): string {
  return state === 'selected' ? trans('[answer], selected', text) : text;
}

/** Nothing once the answer has been submitted. */
export function getPressOfOption(option: TaskOption): (() => void) | undefined {
  return gState.activeTask?.answerHasBeenSubmitted()
    ? undefined
    : () => pressAnswer(option, () => option.click());
}
