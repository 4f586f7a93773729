import { BackHandler } from 'react-native';

/** Calls the listener on the device's back button or gesture. The system's own back action never runs. */
export function onBackButton(listener: () => void): void {
  BackHandler.addEventListener('hardwareBackPress', () => {
    listener();
    return true;
  });
}
