import { Keyboard } from 'react-native';
import type { KeyboardListeners } from './keyboard';

/** A smaller loss of the window's height is due to the browser's own bars. */
const MIN_FRACTION = 0.15;

/** Reports the height that a keyboard covers. Browsers scroll the focused field into view by themselves. */
export function onKeyboardChange({ onMeasured }: KeyboardListeners): void {
  window.visualViewport?.addEventListener('resize', ({ target }) => {
    const { height, scale } = target as VisualViewport;
    const { clientHeight } = document.documentElement;
    const covered = Math.round(clientHeight - height * scale);
    const isTyping = document.activeElement?.matches('input, textarea');
    if (isTyping && covered > clientHeight * MIN_FRACTION) onMeasured(covered);
  });
}

/** Does nothing if the keyboard is closed. */
export function hideKeyboard(): void {
  Keyboard.dismiss();
}
