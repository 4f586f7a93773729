import type { SignFileSystem } from './signFiles';

/** Browsers have no such folder. Signs are streamed. */
export const FileSystem: SignFileSystem = {
  documentDirectory: null,
  cacheDirectory: null,
  fileFromPath: () => null,
  directoryFromPath: () => null,
  moveFile: () => {},
  downloads: {},
  getFreeDiskSpace: async () => null,
};
