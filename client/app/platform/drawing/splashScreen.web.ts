import type { splashScreen as phoneSplashScreen } from './splashScreen';

/** The splash screen is part of `public/index.html`, so it shows before the app has loaded. */
export const splashScreen: typeof phoneSplashScreen = {
  isTakenOver: false,
  keep: async () => undefined,
  hide: async () => document.getElementById('splash')?.remove(),
};
