import { Asset } from 'expo-asset';
import { File } from 'expo-file-system';

/** JSON files outside the bundle, so that they are parsed only when needed. `require` returns a handle. */
export interface JsonFiles {
  /** Returns the file synchronously. In Node only. */
  readNow(handle: unknown): unknown;
  read(handle: unknown): Promise<unknown>;
}

export const jsonFiles: JsonFiles = {
  readNow: () => undefined,
  async read(handle) {
    const { localUri } = await Asset.fromModule(handle as number).downloadAsync();
    return JSON.parse(await new File(localUri!).text());
  },
};
