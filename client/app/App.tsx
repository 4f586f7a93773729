import { type ReactElement, useEffect } from 'react';
import { LogBox, StatusBar, StyleSheet, View } from 'react-native';
import { SplashScreenAnimationTransition } from '@/components/splash/SplashScreenAnimationTransition';
import { openScreenCycleMaybe } from '@/pages/devAccess/openScreenCycleMaybe';
import { fetchPagesAhead } from '@/pages/groups/pageGroups';
import { AppContainerBase } from '@/pages/root/AppContainerBase';
import { init_native } from './navFlow/start/init_native';
import '@/pages/root/globalEntryPoints';
import '@/pages/root/hookArguments';

/** The other pages start to load once the first sign plays, so that they don't delay the first screen. */
const FETCH_PAGES_AHEAD_DELAY_MS = 3000;

async function startApp(): Promise<void> {
  // LogBox warnings would cover the buttons that automated tests press
  if (__DEV__ && process.env.EXPO_PUBLIC_CI) LogBox.ignoreAllLogs();
  await init_native();
  openScreenCycleMaybe();
  setTimeout(fetchPagesAhead, FETCH_PAGES_AHEAD_DELAY_MS);
}

/** Android mounts the app again when the font size changes, in the same process. */
let hasStarted = false;

export function App(): ReactElement {
  useEffect(() => {
    if (hasStarted) return;
    hasStarted = true;
    startApp();
  }, []);
  return (
    <View style={StyleSheet.absoluteFill}>
      {/* Pages are light, also where the system is dark */}
      <StatusBar barStyle="dark-content" />
      <AppContainerBase />
      <SplashScreenAnimationTransition />
    </View>
  );
}
