import { BackHandler } from 'react-native';

/** The device's back button or gesture. The app handles it always, so the system's own back action never runs. */
export function onBackButton(listener: () => void): void {
  BackHandler.addEventListener('hardwareBackPress', () => {
    listener();
    return true;
  });
}
