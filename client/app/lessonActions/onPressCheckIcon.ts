import { gState } from '@/state/core/gState';
import { alertMaybe } from '@/state/learnFlow/alertMaybe';
import { respondToTask } from '@/state/learnFlow/respondToTask';

export function onPressCheckIcon(): void {
  if (gState.activeTask?.answerCanBeSubmitted()) respondToTask();
  else alertMaybe(globalThis.trans('Answer the task first'));
}
