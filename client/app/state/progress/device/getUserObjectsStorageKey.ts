import { settings } from '@/state/core/settings';

/** Where all progress is stored. With ".json" behind it, the name of the copy in the document folder. */
export function getUserObjectsStorageKey(): string {
  return `userObjects_${settings.signLanguage}`;
}
