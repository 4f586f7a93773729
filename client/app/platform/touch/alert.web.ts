import type { AlertButton } from './alert';

/** Shows the browser's dialog: `confirm` if there is a cancel button and another one, else `alert`. */
export function showAlert(title: string, message = '', buttons: AlertButton[] = [{ text: 'OK' }]): void {
  const text = [title, message].filter(Boolean).join('\n\n');
  const cancel = buttons.find((button) => button.isCancel);
  const action = buttons.find((button) => !button.isCancel);
  if (!cancel || !action) {
    window.alert(text);
    (action ?? cancel)?.onPress?.();
    return;
  }
  if (window.confirm(text)) action.onPress?.();
  else cancel.onPress?.();
}
