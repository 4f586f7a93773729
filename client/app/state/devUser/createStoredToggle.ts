import { getItem, type StoredValue, setItem } from '@/state/storage/keyValueStore';

/** Globals that hold a developer's switch for the run. */
type ToggleName = 'analyticsTestingEnabled' | 'devThingieTextHidden' | 'divIdHoverLogEnabled';

interface StoredToggle {
  get: () => boolean;
  set: (value: boolean) => void;
}

/** A switch of the developers that outlives the run: a global holds it, the device keeps it under the key. */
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

/** Developers' switches never fail: what can't be read was never set. */
export function readDevItem(key: string): string | null {
  try {
    return getItem(key);
  } catch {
    return null;
  }
}

/** What can't be stored holds for this run. */
export function writeDevItem(key: string, value: StoredValue): void {
  try {
    setItem(key, value);
  } catch {
    // See above
  }
}
