import { type ReactElement, useEffect } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SplashScreenAnimationTransition } from '@/components/splash/SplashScreenAnimationTransition';
import { AppContainerBase } from '@/pages/root/AppContainerBase';
import { init_native } from './navFlow/start/init_native';
import '@/pages/root/globalEntryPoints';
import '@/pages/root/hookArguments';

export function App(): ReactElement {
  useEffect(() => {
    init_native();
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
