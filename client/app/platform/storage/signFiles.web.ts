import type { SignFileSystem } from './signFiles';

/** A browser has no folder for the app. Signs come from their addresses. */
export const FileSystem: SignFileSystem = {
  documentDirectory: null,
  cacheDirectory: null,
  fileFromPath: () => null,
  directoryFromPath: () => null,
  moveFile: () => {},
  downloads: {},
  getFreeDiskSpace: async () => null,
};
