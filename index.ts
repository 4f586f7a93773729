import '@expo/metro-runtime';
import '@/globals';
import { registerRootComponent } from 'expo';
import { App } from '@/App';
import { startAhead } from '@/navFlow/start/startAhead';
import { build } from '@/platform/device/build';
import { splashScreen } from '@/platform/drawing/splashScreen';

function start(): void {
  // The app's own splash takes over from it
  splashScreen.keep().catch(() => {});
  if (process.env.EXPO_PUBLIC_KIT_GALLERY) {
    // The page that shows every component stands in a build of its own.
    require('./e2e/kitGallery/main');
    return;
  }
  require('./client/app/pages/root/globalEntryPoints');
  startAhead();
  registerRootComponent(App);
}

// React makes errors as it loads, and for each of them browsers look up where in the program they are. While the script
// itself still runs, they read all of it once more for that
if (build.isWeb) queueMicrotask(start);
else start();
