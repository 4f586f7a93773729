import { registerRootComponent } from 'expo';
import { type ReactElement, useEffect, useState } from 'react';
import { fonts } from '@/platform/fonts';
import { Gallery } from './Gallery';

/** Address of a family: `/?family=Buttons&fontScale=1.5`. */
const query = new URLSearchParams(window.location.search);
globalThis.devFontScaleMultiplier = Number(query.get('fontScale')) || undefined;

function Main(): ReactElement | null {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    fonts.load().then(() => setIsReady(true));
  }, []);
  return isReady ? <Gallery family={query.get('family') ?? undefined} /> : null;
}

registerRootComponent(Main);
