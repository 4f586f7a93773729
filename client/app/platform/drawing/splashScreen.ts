import * as SplashScreen from 'expo-splash-screen';

/** The system's splash screen. Both functions can fail, which does no harm. */
export const splashScreen = {
  /** Whether the app's own animated splash screen replaces it. */
  isTakenOver: true,
  /** Keeps it on screen. Call this before the first render. */
  keep: (): Promise<unknown> => SplashScreen.preventAutoHideAsync(),
  /** Does nothing if it is already hidden. */
  hide: (): Promise<void> => SplashScreen.hideAsync(),
};
