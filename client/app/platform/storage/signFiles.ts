import { Directory, File, Paths } from 'expo-file-system';
import { downloadAsync, getInfoAsync, readDirectoryAsync } from 'expo-file-system/legacy';
import { clearVideoCacheAsync } from 'expo-video';

export interface SignFile {
  readonly uri: string;
  readonly name: string;
  readonly exists: boolean;
  /** Bytes. */
  readonly size: number;
  readonly parentDirectory: SignFolder;
  delete(): void;
  /** Replaces what is in it. */
  write(text: string): void;
}

export interface SignFolder {
  readonly uri: string;
  readonly name: string;
  readonly exists: boolean;
  create(options: { intermediates: true; idempotent: true }): void;
  /** With all that is in it. */
  delete(): void;
  list(): (SignFile | SignFolder)[];
}

/** Downloads an address into a file. Fails unless the server sends what was asked for. */
export type Download = (url: string, file: SignFile) => Promise<unknown>;

/** The files of signs on the device. A path is the address of a file or folder below the document folder. */
export interface SignFileSystem {
  /** Each ends with "/". Nothing on a platform without such a folder. */
  readonly documentDirectory: string | null;
  readonly cacheDirectory: string | null;
  /** Make nothing on the device. A path that leads elsewhere gives nothing. */
  fileFromPath(path: string): SignFile | null;
  directoryFromPath(path: string): SignFolder | null;
  /** Gives a file the place and name of another, which need not exist. */
  moveFile(file: SignFile, target: SignFile): void;
  /** Two ways to download: where the newer one fails on a device, the older one may not. */
  downloads: { next?: Download; legacy?: Download };
  /** Bytes. */
  getFreeDiskSpace(): Promise<number | null>;
  /** Forgets what players kept of streamed videos. Fails while there are players. */
  clearStreamedVideos?(): Promise<void>;
  /** The older ways to look for a file, for developers who search a lost one. */
  getInfoAsync?(path: string): Promise<{ exists: boolean }>;
  readDirectoryAsync?(path: string): Promise<string[]>;
}

function getDirectoryUri(name: 'document' | 'cache'): string | null {
  try {
    const { uri } = Paths[name];
    return uri ? uri.replace(/\/*$/, '/') : null;
  } catch {
    return null;
  }
}

/** The names that lead from the document folder to a path. */
export function splitPath(path: string, documentDirectory: string | null): string[] | null {
  if (!documentDirectory || !path?.startsWith(documentDirectory)) return null;
  return path.slice(documentDirectory.length).split('/').filter(Boolean);
}

export const FileSystem: SignFileSystem = {
  get documentDirectory() {
    return getDirectoryUri('document');
  },
  get cacheDirectory() {
    return getDirectoryUri('cache');
  },
  fileFromPath(path) {
    const names = splitPath(path, this.documentDirectory);
    return names?.length ? new File(Paths.document, ...names) : null;
  },
  directoryFromPath(path) {
    const names = splitPath(path, this.documentDirectory);
    return names && new Directory(Paths.document, ...names);
  },
  moveFile: (file, target) => (file as File).moveSync(target as File, { overwrite: true }),
  downloads: {
    next: (url, file) => File.downloadFileAsync(url, file as File, { idempotent: true }),
    legacy: async (url, file) => {
      const { status } = await downloadAsync(url, file.uri);
      if (status < 200 || status > 299) throw new Error(`The server answered with status ${status}`);
    },
  },
  getFreeDiskSpace: async () => Paths.availableDiskSpace,
  clearStreamedVideos: clearVideoCacheAsync,
  getInfoAsync,
  readDirectoryAsync,
};
