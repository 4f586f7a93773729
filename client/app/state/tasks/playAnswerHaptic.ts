import { doHaptic } from '@/state/core/doHaptic';
import { settings } from '@/state/core/settings';

/** The tap that the learner feels when a button of a task is pressed. */
export function playAnswerHaptic(): void {
  if (settings.hapticTaskAnswer) doHaptic(settings.hapticTaskAnswer);
}
