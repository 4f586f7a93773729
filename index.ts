import '@expo/metro-runtime';
import '@/globals';
import { registerRootComponent } from 'expo';
import { lazy } from 'react';
import { App } from '@/App';
import { startAhead } from '@/navFlow/start/startAhead';
import { loadDevTools } from '@/pages/devAccess/loadDevTools';
import { build } from '@/platform/device/build';
import { splashScreen } from '@/platform/drawing/splashScreen';
import { browserHistory } from '@/platform/touch/browserHistory';
import { getIfMayUseDevPages } from '@/state/devUser/getIfDevUser';

/** Shows developers every component, in place of the app. */
const Gallery = lazy(async () => ({ default: (await loadDevTools()).Gallery }));

function start(): void {
  // Keeps the system's splash screen until the app's own replaces it
  splashScreen.keep().catch(() => {});
  require('./client/app/pages/root/globalEntryPoints');
  const isGallery = browserHistory?.getPath().startsWith('/gallery') && getIfMayUseDevPages();
  if (!isGallery) startAhead();
  registerRootComponent(isGallery ? Gallery : App);
}

// React creates errors while it loads, and browsers look up the position of each. Before the script has ended, they parse
// all of it again for that
if (build.isWeb) queueMicrotask(start);
else start();
