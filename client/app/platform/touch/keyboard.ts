import { Keyboard } from 'react-native';

export interface KeyboardListeners {
  /** Called with the height in layout pixels, or 0 if unknown. */
  onShown: (height: number) => void;
  onHidden: () => void;
  /** Called instead of the others in browsers. */
  onMeasured: (height: number) => void;
}

/** Calls the listeners when the on-screen keyboard opens and closes. */
export function onKeyboardChange({ onShown, onHidden }: KeyboardListeners): void {
  Keyboard.addListener('keyboardDidShow', (event) => {
    const height = event?.endCoordinates?.height ?? 0;
    // Android subtracts the height of its navigation bar, even for a floating keyboard that covers nothing
    onShown(height < 0 ? 1 : height);
  });
  Keyboard.addListener('keyboardDidHide', onHidden);
}

/** Does nothing if the keyboard is closed. */
export function hideKeyboard(): void {
  Keyboard.dismiss();
}
