import { Keyboard } from 'react-native';
import type { KeyboardListeners } from './keyboard';

/** Less of the window's height than this is lost to the browser's own bars. */
const MIN_FRACTION = 0.15;

/**
 * Browsers lay the keyboard over the page and bring the field into sight by themselves, so it never counts as open. They
 * tell only that less of the page can be seen.
 */
export function onKeyboardChange({ onMeasured }: KeyboardListeners): void {
  window.visualViewport?.addEventListener('resize', ({ target }) => {
    const { height, scale } = target as VisualViewport;
    const { clientHeight } = document.documentElement;
    const covered = Math.round(clientHeight - height * scale);
    const isTyping = document.activeElement?.matches('input, textarea');
    if (isTyping && covered > clientHeight * MIN_FRACTION) onMeasured(covered);
  });
}

/** Does nothing when it is closed. */
export function hideKeyboard(): void {
  Keyboard.dismiss();
}
