import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  renameSync,
  rmSync,
  statfsSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, dirname, join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import type { Download, SignFile, SignFileSystem, SignFolder } from './signFiles';

/** A temporary folder, deleted when the process ends. */
let root: string | undefined;

function getRoot(): string {
  if (root) return root;
  const made = mkdtempSync(join(tmpdir(), 'sign-files-'));
  process.once('exit', () => rmSync(made, { recursive: true, force: true }));
  root = made;
  return made;
}

class Entry {
  constructor(protected readonly path: string) {}

  get uri(): string {
    return pathToFileURL(this.path).href;
  }

  get name(): string {
    return basename(this.path);
  }

  get exists(): boolean {
    return existsSync(this.path);
  }

  delete(): void {
    rmSync(this.path, { recursive: true });
  }
}

class NodeFile extends Entry implements SignFile {
  get size(): number {
    return this.exists ? statSync(this.path).size : 0;
  }

  get parentDirectory(): SignFolder {
    return new NodeFolder(dirname(this.path));
  }

  write(text: string): void {
    writeFileSync(this.path, text);
  }
}

class NodeFolder extends Entry implements SignFolder {
  create(): void {
    mkdirSync(this.path, { recursive: true });
  }

  list(): (NodeFile | NodeFolder)[] {
    return readdirSync(this.path, { withFileTypes: true }).map((entry) => {
      const path = join(this.path, entry.name);
      return entry.isDirectory() ? new NodeFolder(path) : new NodeFile(path);
    });
  }
}

const download: Download = async (url, file) => {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`The server answered with status ${response.status}`);
  writeFileSync(fileURLToPath(file.uri), new Uint8Array(await response.arrayBuffer()));
};

function getPath(url: string): string | null {
  return url.startsWith(FileSystem.documentDirectory!) ? fileURLToPath(url) : null;
}

export const FileSystem: SignFileSystem = {
  get documentDirectory() {
    return `${pathToFileURL(getRoot()).href}/`;
  },
  get cacheDirectory() {
    return null;
  },
  fileFromPath: (url) => {
    const path = getPath(url);
    return path === null ? null : new NodeFile(path);
  },
  directoryFromPath: (url) => {
    const path = getPath(url);
    return path === null ? null : new NodeFolder(path);
  },
  moveFile: (file, target) => renameSync(fileURLToPath(file.uri), fileURLToPath(target.uri)),
  downloads: { next: download, legacy: download },
  getFreeDiskSpace: async () => {
    const { bavail, bsize } = statfsSync(getRoot());
    return bavail * bsize;
  },
};
