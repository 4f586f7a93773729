import type { onKeyboardChange as OnKeyboardChange } from './keyboard';

type KeyboardListeners = Parameters<typeof OnKeyboardChange>[0];
const listeners: KeyboardListeners[] = [];

export function onKeyboardChange(listener: KeyboardListeners): void {
  listeners.push(listener);
}

/** Closes the keyboard asynchronously, as phones do. */
export function hideKeyboard(): void {
  setTimeout(() => changeKeyboard(null), 250);
}

/** Opens the keyboard with a height, or closes it with null. For tests. */
export function changeKeyboard(height: number | null): void {
  for (const { onShown, onHidden } of listeners) {
    if (height === null) onHidden();
    else onShown(height);
  }
}
