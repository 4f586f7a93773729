import AsyncStorage from '@react-native-async-storage/async-storage';

/** The store of earlier versions of the app. It is only read, for the migration. */
export interface OlderStore {
  getAllKeys(): Promise<readonly string[]>;
  getAll(keys: readonly string[]): Promise<readonly (readonly [key: string, text: string | null])[]>;
  remove(key: string): Promise<void>;
}

export const olderStore: OlderStore | null = {
  getAllKeys: () => AsyncStorage.getAllKeys(),
  getAll: (keys) => AsyncStorage.multiGet(keys),
  remove: (key) => AsyncStorage.removeItem(key),
};
