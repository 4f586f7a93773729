import * as WebBrowser from 'expo-web-browser';
import { openUrl } from './openUrl';

/** Opens a web page over the app, or else in the phone's browser. On the web, opens a new tab. */
export async function openInAppBrowser(url: string): Promise<void> {
  try {
    await WebBrowser.openBrowserAsync(url);
  } catch {
    await openUrl(url);
  }
}
