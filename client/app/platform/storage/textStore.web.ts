import { memoryTextStore } from './memoryTextStore';
import type { TextStore } from './textStore';

export const PREFIX = 'app.';

/** Returns localStorage, or null if the browser forbids it: texts are then kept in memory. */
function getStorage(): Storage | null {
  try {
    return window.localStorage;
  } catch {
    return null;
  }
}

const storage = getStorage();

export const textStore: TextStore = storage
  ? {
      get: (key) => storage.getItem(PREFIX + key),
      set: (key, text) => storage.setItem(PREFIX + key, text),
      remove: (key) => storage.removeItem(PREFIX + key),
      keys: () =>
        Object.keys(storage)
          .filter((key) => key.startsWith(PREFIX))
          .map((key) => key.slice(PREFIX.length)),
    }
  : memoryTextStore;
