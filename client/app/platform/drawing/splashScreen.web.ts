import type { splashScreen as phoneSplashScreen } from './splashScreen';

/** It stands in the page itself (`public/index.html`), so it is there before the app, and stays until a page is. */
export const splashScreen: typeof phoneSplashScreen = {
  isTakenOver: false,
  keep: async () => undefined,
  hide: async () => document.getElementById('splash')?.remove(),
};
