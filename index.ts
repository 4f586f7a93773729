import '@expo/metro-runtime';
import '@/globals';
import { registerRootComponent } from 'expo';
import { App } from '@/App';
import { splashScreen } from '@/platform/splashScreen';

// The app's own splash takes over from it
splashScreen.keep().catch(() => {});
registerRootComponent(App);
