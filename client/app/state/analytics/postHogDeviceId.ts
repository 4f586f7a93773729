import { getItem, setItem } from '@/state/storage/keyValueStore';

const POSTHOG_DEVICE_ID_STORAGE_KEY = 'posthog_device_id';

/** Returns the device's id in analytics, or null without analytics. */
export function getPostHogDeviceId(): string | null {
  try {
    const stored = getItem(POSTHOG_DEVICE_ID_STORAGE_KEY);
    if (stored) return stored;
  } catch {
    // The store can't be read, but the running client may know the id
  }
  return globalThis.PostHog?.getAnonymousId() ?? null;
}

export function persistPostHogDeviceId(): void {
  try {
    if (globalThis.PostHog) setItem(POSTHOG_DEVICE_ID_STORAGE_KEY, globalThis.PostHog.getAnonymousId());
  } catch {
    // Without a stored id, the next launch counts as a new device
  }
}
