import { textStore as deviceStore, type TextStore } from '@/platform/storage/textStore';

export type StoredValue = string | number | boolean;

let textStore: TextStore = deviceStore;

export function getItem(key: string): string | null {
  return textStore.get(key);
}

/** Returns the number stored under the key, or null. */
export function getNumber(key: string): number | null {
  const text = textStore.get(key);
  if (text === null || text === '' || Number.isNaN(Number(text))) return null;
  return Number(text);
}

/** Stores the value as text: true as "true". */
export function setItem(key: string, value: StoredValue): void {
  textStore.set(key, String(value));
}

export function removeItem(key: string): void {
  textStore.remove(key);
}

export function multiRemove(keys: string[]): void {
  for (const key of keys) removeItem(key);
}

export function getAllKeys(): string[] {
  return textStore.keys();
}

/** Keeps changes in memory only, for bots, until the returned function is called. */
export function writeToMemoryOnly(): () => void {
  const changed = new Map<string, string | null>();
  textStore = {
    get: (key) => (changed.has(key) ? changed.get(key)! : deviceStore.get(key)),
    set: (key, text) => {
      changed.set(key, text);
    },
    remove: (key) => {
      changed.set(key, null);
    },
    keys: () =>
      [...new Set([...deviceStore.keys(), ...changed.keys()])].filter((key) => changed.get(key) !== null),
  };
  return () => {
    textStore = deviceStore;
  };
}
