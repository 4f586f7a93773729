import { Asset } from 'expo-asset';
import type { JsonFiles } from './jsonFile';

export const jsonFiles: JsonFiles = {
  readNow: () => undefined,
  async read(handle) {
    const reply = await fetch(Asset.fromModule(handle as string).uri);
    if (!reply.ok) throw new Error(`The server answered ${reply.status}`);
    return reply.json();
  },
};
