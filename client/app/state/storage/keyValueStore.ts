import { textStore } from '@/platform/textStore';

export type StoredValue = string | number | boolean;

export function getItem(key: string): string | null {
  return textStore.get(key);
}

/** The number stored under the key, or nothing when there is none. */
export function getNumber(key: string): number | null {
  const text = textStore.get(key);
  if (text === null || text === '' || Number.isNaN(Number(text))) return null;
  return Number(text);
}

/** Yes and no are kept as "true" and "false". */
export function setItem(key: string, value: StoredValue): void {
  textStore.set(key, String(value));
}

export function removeItem(key: string): void {
  textStore.remove(key);
}

export const deleteItem = removeItem;

export function multiRemove(keys: string[]): void {
  for (const key of keys) removeItem(key);
}

export function getAllKeys(): string[] {
  return textStore.keys();
}
