import { deepLinkHolder } from '@/navFlow/address/deepLinkHolder';
import { build } from '@/platform/device/build';
import { devParams } from '@/state/core/devParams';
import { getIfMayUseDevPages } from '@/state/devUser/getIfDevUser';
import { loadDevTools } from './loadDevTools';

const PATH = /^\/screen-cycle(\/(.*))?$/;

/** The view that the opening link or the developer's own settings name. Empty where they mean all of them. */
function getRequestedView(): string | undefined {
  const match = deepLinkHolder.getPath().match(PATH);
  return match ? (match[2] ?? '') : (build.isDev && devParams.devSetupId) || undefined;
}

export function openScreenCycle(): void {
  globalThis.devScreenCycleActive = true;
  globalThis.forceUpdateDevPurposes?.();
}

/** Opens the screen cycle at the start, if a developer asks for it by URL or by their settings. */
export async function openScreenCycleMaybe(): Promise<void> {
  const viewId = getRequestedView();
  if (viewId === undefined || !getIfMayUseDevPages()) return;
  await loadDevTools();
  globalThis.devScreenCycleRequested = viewId;
  openScreenCycle();
}
