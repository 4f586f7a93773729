import { Linking } from 'react-native';

/** Opens a URL in the app that the device has for it. Browsers open a new tab. */
export async function openUrl(url: string): Promise<void> {
  try {
    await Linking.openURL(url);
  } catch (error) {
    reportLocal('openUrl', url, error);
  }
}
