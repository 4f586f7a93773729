import { getRandomBytes } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { createMMKV } from 'react-native-mmkv';

/** Texts by key that survive restarts. Every operation is done when it returns; a full disk throws. */
export interface TextStore {
  get(key: string): string | null;
  set(key: string, text: string): void;
  remove(key: string): void;
  keys(): string[];
}

const KEY_NAME = 'storeKey';

function createRandomKey(): string {
  return Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
}

/**
 * The key that encrypts the store, because the log-in token lies in it. Some phones have a broken key chain; there
 * the key lies in a file of the app's own sandbox, so that people keep their progress.
 */
function getEncryptionKey(): string {
  const fallback = createMMKV({ id: 'store-key' });
  const known = fallback.getString(KEY_NAME);
  if (known) return known;
  try {
    const stored = SecureStore.getItem(KEY_NAME);
    if (stored) return stored;
    const created = createRandomKey();
    SecureStore.setItem(KEY_NAME, created, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK });
    return created;
  } catch {
    const created = createRandomKey();
    fallback.set(KEY_NAME, created);
    return created;
  }
}

const mmkv = createMMKV({ id: 'app', encryptionKey: getEncryptionKey(), encryptionType: 'AES-256' });

export const textStore: TextStore = {
  get: (key) => mmkv.getString(key) ?? null,
  set: (key, text) => mmkv.set(key, text),
  remove: (key) => {
    mmkv.remove(key);
  },
  keys: () => mmkv.getAllKeys(),
};
