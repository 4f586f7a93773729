import { type ReactElement, useEffect } from 'react';
import { LogBox, StatusBar, StyleSheet, View } from 'react-native';
import { SplashScreenAnimationTransition } from '@/components/splash/SplashScreenAnimationTransition';
import { openScreenCycleMaybe } from '@/pages/devAccess/openScreenCycleMaybe';
import { fetchPagesAhead } from '@/pages/groups/pageGroups';
import { AppContainerBase } from '@/pages/root/AppContainerBase';
import { init_native } from './navFlow/start/init_native';
import '@/pages/root/globalEntryPoints';
import '@/pages/root/hookArguments';

/** What a learner sees first comes first: the other pages begin to load when the first sign plays. */
const FETCH_PAGES_AHEAD_DELAY_MS = 3000;

async function startApp(): Promise<void> {
  // A program that tries the app can't press what lies below them
  if (__DEV__ && process.env.EXPO_PUBLIC_CI) LogBox.ignoreAllLogs();
  await init_native();
  openScreenCycleMaybe();
  setTimeout(fetchPagesAhead, FETCH_PAGES_AHEAD_DELAY_MS);
}

/** Android draws the app anew when the size of letters changes, while everything else goes on. */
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
