import '@expo/metro-runtime';
import '@/globals';
import { registerRootComponent } from 'expo';
import { App } from '@/App';
import { startAhead } from '@/navFlow/start/startAhead';
import '@/pages/root/globalEntryPoints';
import { splashScreen } from '@/platform/drawing/splashScreen';

// The app's own splash takes over from it
splashScreen.keep().catch(() => {});
if (process.env.EXPO_PUBLIC_KIT_GALLERY) {
  // The page that shows every component stands in a build of its own.
  require('./e2e/kitGallery/main');
} else {
  startAhead();
  registerRootComponent(App);
}
