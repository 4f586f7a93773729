import type { onKeyboardChange as OnKeyboardChange } from './keyboard';

type KeyboardListeners = Parameters<typeof OnKeyboardChange>[0];
const listeners: KeyboardListeners[] = [];

export function onKeyboardChange(listener: KeyboardListeners): void {
  listeners.push(listener);
}

/** A keyboard takes its time to close. */
export function hideKeyboard(): void {
  setTimeout(() => changeKeyboard(null), 250);
}

/** Outside a device only tests open the keyboard: with a height, or with nothing to close it. */
export function changeKeyboard(height: number | null): void {
  for (const { onShown, onHidden } of listeners) {
    if (height === null) onHidden();
    else onShown(height);
  }
}
