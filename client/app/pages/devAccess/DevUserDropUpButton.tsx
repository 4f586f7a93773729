import type { ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { cw, screenWidth_native } from '@/layout/units';
import { showPageFailedToLoad } from '@/navFlow/address/linkedPage';
import { build } from '@/platform/device/build';
import { twoDigits } from '@/state/basics/strings';
import { openDropup } from '@/state/core/dropup';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';
import { getDevThingieTextHidden } from '@/state/devUser/devToggles';
import { getIfDevUser } from '@/state/devUser/getIfDevUser';
import { loadDevTools } from './loadDevTools';

const params = { fontSizeFS: 11, heightCW: 20, color: 'rgba(0,0,0,0.18)', leftOfCenterCW: 10 };

function getIfShown(): boolean {
  if (!getIfDevUser() || globalThis.noHomeDevPanel || gState.isInFastTestMode) return false;
  // Hidden in the small previews of the app on developer pages
  return !(build.isWeb && (settings.devHeight || gState.activePage === 'PageListPage'));
}

/** A faint label with the build date on every page. A press opens the developer panel. */
export function DevUserDropUpButton(): ReactNode {
  if (!getIfShown()) return null;
  return (
    <Div
      text={`DEV (${formatCodeDate(settings.codeDateObj)})`}
      aria-label="Open the developers' panel"
      label="DEV"
      onPress={openDevPanel}
      activeOpacity={1}
      position="absolute"
      topNum={0}
      leftNum={screenWidth_native() / 2 - cw(params.leftOfCenterCW)}
      heightCW={params.heightCW}
      justifyContent="center"
      fontSizeFS={params.fontSizeFS}
      fontFamily="Bold"
      color={params.color}
      extraStyleParams={{ opacity: getDevThingieTextHidden() ? 0 : 1 }}
    />
  );
}

/** Loads the panel's code first. */
async function openDevPanel(): Promise<void> {
  if (gState.isInFastTestMode) return;
  try {
    const { DevUserThingie } = await loadDevTools();
    openDropup(<DevUserThingie />);
  } catch (error) {
    console.error(error);
    showPageFailedToLoad();
  }
}

/** Returns "2026 Jun-05 00:50" in the device's time zone, or an empty text for an invalid date. */
function formatCodeDate(date: Date | null | undefined): string {
  if (!date || Number.isNaN(date.getTime())) return '';
  const month = date.toLocaleString('en-US', { month: 'short' });
  const time = [date.getHours(), date.getMinutes()].map(twoDigits).join(':');
  return `${date.getFullYear()} ${month}-${twoDigits(date.getDate())} ${time}`;
}
