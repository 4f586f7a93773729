import { getItem, setItem } from '@/state/storage/keyValueStore';

const POSTHOG_DEVICE_ID_STORAGE_KEY = 'posthog_device_id';

/** Under this id the statistics know the device. Nothing where there are none. */
export function getPostHogDeviceId(): string | null {
  try {
    const stored = getItem(POSTHOG_DEVICE_ID_STORAGE_KEY);
    if (stored) return stored;
  } catch {
    // The running client knows it too
  }
  return globalThis.PostHog?.getAnonymousId() ?? null;
}

export function persistPostHogDeviceId(): void {
  try {
    if (globalThis.PostHog) setItem(POSTHOG_DEVICE_ID_STORAGE_KEY, globalThis.PostHog.getAnonymousId());
  } catch {
    // The next launch then counts as another device
  }
}
