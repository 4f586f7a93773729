import { settings } from '@/state/core/settings';

/** Where all progress lies in the store. With ".json" behind it, the name of the copy in the document folder. */
export function getUserObjectsStorageKey(): string {
  return `userObjects_${settings.signLanguage}`;
}
