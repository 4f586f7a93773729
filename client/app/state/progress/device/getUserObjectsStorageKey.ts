import { settings } from '@/state/core/settings';

/** Where earlier versions stored all progress. With ".json" behind it, the name of the second copy in the document folder. */
export function getUserObjectsStorageKey(): string {
  return `userObjects_${settings.signLanguage}`;
}
