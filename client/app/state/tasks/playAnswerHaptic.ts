import { doHaptic } from '@/state/core/doHaptic';
import { settings } from '@/state/core/settings';

/** Plays haptic feedback for a press on a task's button. */
export function playAnswerHaptic(): void {
  if (settings.hapticTaskAnswer) doHaptic(settings.hapticTaskAnswer);
}
