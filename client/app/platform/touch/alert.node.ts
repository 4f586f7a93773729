import type { AlertButton } from './alert';

/** Outside a device the dialog is a line on the console, and nobody presses its buttons. */
export function showAlert(title: string, message = '', _buttons?: AlertButton[]): void {
  console.log([title, message].filter(Boolean).join('\n'));
}
