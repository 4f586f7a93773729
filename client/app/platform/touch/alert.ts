import { Alert } from 'react-native';

export interface AlertButton {
  text: string;
  onPress?: () => void;
  /** The one that changes nothing. It also stands for closing the dialog in any other way. */
  isCancel?: boolean;
}

/** Shows the system's own dialog, for what must be said even when the app can't draw. */
export function showAlert(title: string, message = '', buttons: AlertButton[] = [{ text: 'OK' }]): void {
  Alert.alert(
    title,
    message,
    buttons.map(({ text, onPress, isCancel }) => ({ text, onPress, style: isCancel ? 'cancel' : 'default' })),
  );
}
