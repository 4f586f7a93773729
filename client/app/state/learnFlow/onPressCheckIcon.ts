import { gState } from '@/state/core/gState';
import { alertMaybe } from './alertMaybe';
import { respondToTask } from './respondToTask';

export function onPressCheckIcon(): void {
  if (gState.activeTask?.answerCanBeSubmitted()) respondToTask();
  else alertMaybe(globalThis.trans('Answer the task first'));
}
