import * as WebBrowser from 'expo-web-browser';

/** Shows a web page over the app. A browser opens it in a tab of its own. */
export async function openInAppBrowser(url: string): Promise<void> {
  await WebBrowser.openBrowserAsync(url);
}
