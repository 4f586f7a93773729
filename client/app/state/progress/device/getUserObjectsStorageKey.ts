import { settings } from '@/state/core/settings';

/** Returns the key of the stored progress. With ".json", it names the copy in the document folder. */
export function getUserObjectsStorageKey(): string {
  return `userObjects_${settings.signLanguage}`;
}
