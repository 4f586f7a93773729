import { phoneBrowser } from '@/platform/device/phoneBrowser';
import { openUrl } from '@/platform/outside/openUrl';
import { gState } from '@/state/core/gState';
import { settings } from '@/state/core/settings';

const APP_SCHEME = 'aslottel';

function getStoreUrl(): string {
  return (phoneBrowser === 'ios' ? settings.appStoreUrl : settings.playStoreUrl) ?? '';
}

/** Returns whether to offer the app: to visitors who opened a link in the browser of a phone that has an app. */
export function getIfRecommendApp_native(): boolean {
  return phoneBrowser !== null && gState.pageHistory.length <= 1 && getStoreUrl() !== '';
}

export function openAppStore_native(): void {
  openUrl(getStoreUrl());
}

export function tryAppOpen_native(collectionId: string): void {
  openUrl(`${APP_SCHEME}://collection/${encodeURIComponent(collectionId)}`);
}
