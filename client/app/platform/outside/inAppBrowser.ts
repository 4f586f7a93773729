import * as WebBrowser from 'expo-web-browser';
import { openUrl } from './openUrl';

/** Shows a web page over the app, or in a browser where the phone can't. A browser opens it in a tab of its own. */
export async function openInAppBrowser(url: string): Promise<void> {
  try {
    await WebBrowser.openBrowserAsync(url);
  } catch {
    await openUrl(url);
  }
}
