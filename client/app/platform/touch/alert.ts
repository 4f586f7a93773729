import { Alert } from 'react-native';

export interface AlertButton {
  text: string;
  onPress?: () => void;
  /** The button that changes nothing. Its callback is also called if the dialog is closed in another way. */
  isCancel?: boolean;
}

/** Shows the system's dialog, which works even if the app can't render. */
export function showAlert(title: string, message = '', buttons: AlertButton[] = [{ text: 'OK' }]): void {
  Alert.alert(
    title,
    message,
    buttons.map(({ text, onPress, isCancel }) => ({ text, onPress, style: isCancel ? 'cancel' : 'default' })),
  );
}
