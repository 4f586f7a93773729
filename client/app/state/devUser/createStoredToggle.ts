import { getItem, type StoredValue, setItem } from '@/state/storage/keyValueStore';

/** Names of globals with the value of a developer toggle. */
type ToggleName = 'analyticsTestingEnabled' | 'devThingieTextHidden' | 'divIdHoverLogEnabled';

interface StoredToggle {
  get: () => boolean;
  set: (value: boolean) => void;
}

/** Creates a developer toggle whose value is a global and is stored under `key`. */
export function createStoredToggle(name: ToggleName, key: string, initially: boolean): StoredToggle {
  return {
    get() {
      const known = globalThis[name];
      if (typeof known === 'boolean') return known;
      const stored = readDevItem(key);
      globalThis[name] = stored === 'true' || (stored === 'false' ? false : initially);
      return globalThis[name];
    },
    set(value) {
      globalThis[name] = value;
      writeDevItem(key, value);
    },
  };
}

/** Returns null when the item can't be read, so that developer toggles never throw. */
export function readDevItem(key: string): string | null {
  try {
    return getItem(key);
  } catch {
    return null;
  }
}

/** Stores the item if possible. Otherwise the value holds until the app closes. */
export function writeDevItem(key: string, value: StoredValue): void {
  try {
    setItem(key, value);
  } catch {
    // The store is full or unavailable
  }
}
