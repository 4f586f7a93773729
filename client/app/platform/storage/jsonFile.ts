import { Asset } from 'expo-asset';
import { File } from 'expo-file-system';

/** A JSON file that ships beside the program, so that it isn't read with it. `require` gives its handle. */
export interface JsonFiles {
  /** Outside a device the file is there at once. */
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
