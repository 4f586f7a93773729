import { getRandomBytes } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { createMMKV, deleteMMKV, type MMKV } from 'react-native-mmkv';

/** Persistent key-value store for texts. All operations are synchronous. Throws if the disk is full. */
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
  // A store restored from another phone's backup can't be decrypted without that phone's key
  deleteMMKV('app');
  const created = createRandomKey();
  SecureStore.setItem(KEY_NAME, created, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK });
  return created;
}

/**
 * Opens the encrypted store. If the phone's key chain fails, opens another one, protected by the sandbox only. The
 * first store is kept, because a key chain that fails once works again at the next launch.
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
