import { registerRootComponent } from 'expo';
import { type ReactElement, useEffect, useState } from 'react';
import '@/pages/root/globalEntryPoints';
import { fonts } from '@/platform/drawing/fonts';
import { splashScreen } from '@/platform/drawing/splashScreen';
import { loadWholeCourse } from '@/state/content/loadWholeCourse';
import { Gallery } from './Gallery';

/** Address of a family: `/?family=Buttons&fontScale=1.5`. */
const query = new URLSearchParams(window.location.search);
globalThis.devFontScaleMultiplier = Number(query.get('fontScale')) || undefined;

function Main(): ReactElement | null {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    Promise.all([fonts.load(), loadWholeCourse()]).then(() => {
      setIsReady(true);
      return splashScreen.hide();
    });
  }, []);
  return isReady ? <Gallery family={query.get('family') ?? undefined} /> : null;
}

registerRootComponent(Main);
