import { getRandomBytes } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { createMMKV, deleteMMKV, type MMKV } from 'react-native-mmkv';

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

function getEncryptionKey(): string {
  const known = SecureStore.getItem(KEY_NAME);
  if (known) return known;
  // What a backup of another phone has brought can't be read without that phone's key
  deleteMMKV('app');
  const created = createRandomKey();
  SecureStore.setItem(KEY_NAME, created, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK });
  return created;
}

/**
 * The store is encrypted, because the log-in token lies in it, and its key lies in the phone's key chain. Where that is
 * broken, people keep their progress in a second store, which only the phone's sandbox protects. The first one is left
 * alone then: a key chain that fails once gives it back at the next start.
 */
function openStore(): MMKV {
  try {
    return createMMKV({ id: 'app', encryptionKey: getEncryptionKey(), encryptionType: 'AES-256' });
  } catch {
    return createMMKV({ id: 'app-without-key-chain' });
  }
}

const mmkv = openStore();

export const textStore: TextStore = {
  get: (key) => mmkv.getString(key) ?? null,
  set: (key, text) => mmkv.set(key, text),
  remove: (key) => {
    mmkv.remove(key);
  },
  keys: () => mmkv.getAllKeys(),
};
