import { doHaptic } from '@/state/core/doHaptic';
import { gState } from '@/state/core/gState';
import { notify } from '@/state/core/notify';
import { settings } from '@/state/core/settings';
import { logButtonPressToState } from '@/state/logging/logButtonPressToState';

/** Toggles slow motion for all signs of the app. */
export function onPressTurtleIcon(): void {
  if (settings.hapticBottomBarIcon) doHaptic(settings.hapticBottomBarIcon);
  gState.speedButtonIsSelected = !gState.speedButtonIsSelected;
  notify('Speed-button was pressed');
  logButtonPressToState('Turtle-button', 'Turtle icon');
}
