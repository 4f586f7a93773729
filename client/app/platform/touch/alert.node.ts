import type { AlertButton } from './alert';

/** Prints the dialog to the console. No button is pressed. */
export function showAlert(title: string, message = '', _buttons?: AlertButton[]): void {
  console.log([title, message].filter(Boolean).join('\n'));
}
