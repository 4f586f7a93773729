import { gState } from '@/state/core/gState';
import { alertMaybe } from '@/state/learnFlow/alertMaybe';
import { respondToTask } from '@/state/learnFlow/respondToTask';
import { trans } from '@/texts/trans';

export function onPressCheckIcon(): void {
  if (gState.activeTask?.answerCanBeSubmitted()) respondToTask();
  else alertMaybe(trans('Answer the task first'));
}
