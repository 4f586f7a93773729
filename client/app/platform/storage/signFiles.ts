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
  /** Replaces the file's content. */
  write(text: string): void;
}

export interface SignFolder {
  readonly uri: string;
  readonly name: string;
  readonly exists: boolean;
  create(options: { intermediates: true; idempotent: true }): void;
  /** Deletes the folder with its content. */
  delete(): void;
  list(): (SignFile | SignFolder)[];
}

/** Downloads a URL into a file. Throws unless the server sends the requested file. */
export type Download = (url: string, file: SignFile) => Promise<unknown>;

/** Downloaded sign files. Paths are `file://` URLs below the document folder. */
export interface SignFileSystem {
  /** Ends with "/". Null on platforms without such a folder. */
  readonly documentDirectory: string | null;
  readonly cacheDirectory: string | null;
  /** These create no file. They return null for a path outside the document folder. */
  fileFromPath(path: string): SignFile | null;
  directoryFromPath(path: string): SignFolder | null;
  /** Moves a file to the path of another, which need not exist. */
  moveFile(file: SignFile, target: SignFile): void;
  /** Two download APIs: on some devices, only the older one works. */
  downloads: { next?: Download; legacy?: Download };
  /** Bytes. */
  getFreeDiskSpace(): Promise<number | null>;
  /** Clears the players' cache of streamed videos. Throws while players exist. */
  clearStreamedVideos?(): Promise<void>;
  /** The older file API, for developers who look for a missing file. */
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

/** Splits a path below the document folder into its names. Returns null for other paths. */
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
