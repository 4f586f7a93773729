import * as SplashScreen from 'expo-splash-screen';

/** The picture that the system shows while the app loads. Both can fail, and neither matters when it does. */
export const splashScreen = {
  /** By the app's own, which moves, as soon as that can be drawn. */
  isTakenOver: true,
  /** Call this before anything is drawn. */
  keep: (): Promise<unknown> => SplashScreen.preventAutoHideAsync(),
  /** Does nothing when it is hidden already. */
  hide: (): Promise<void> => SplashScreen.hideAsync(),
};
