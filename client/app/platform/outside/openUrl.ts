import { Linking } from 'react-native';

/** Hands an address to whatever app the device has for it. A browser opens it in a tab of its own. */
export async function openUrl(url: string): Promise<void> {
  try {
    await Linking.openURL(url);
  } catch (error) {
    reportLocal('openUrl', url, error);
  }
}
