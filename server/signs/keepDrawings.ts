import { createHash, randomUUID } from 'node:crypto';
import { mkdir, rename, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { getFileSize } from '../serveFolder';
import type { Drawing } from './findDrawing';

/**
 * Gives the file of a drawing, and makes it if it isn't there yet. The name tells what is drawn, so a corrected
 * handshape or gloss gives a new file.
 */
export function createKeeper(folder: string): (drawing: Drawing) => Promise<string> {
  const inTheMaking = new Map<string, Promise<void>>();

  return async ({ ending, shows, make }) => {
    const path = join(
      folder,
      createHash('sha256').update(JSON.stringify(shows)).digest('hex').slice(0, 32) + ending,
    );
    if (!(await getFileSize(path))) {
      if (!inTheMaking.has(path)) {
        inTheMaking.set(
          path,
          writeWhole(path, make).finally(() => inTheMaking.delete(path)),
        );
      }
      await inTheMaking.get(path);
    }
    return path;
  };

  /** The file appears under its name only when it is complete. */
  async function writeWhole(path: string, make: Drawing['make']): Promise<void> {
    const content = await make();
    await mkdir(folder, { recursive: true });
    const draft = `${path}.${randomUUID()}`;
    try {
      await writeFile(draft, content);
      await rename(draft, path);
    } finally {
      await rm(draft, { force: true });
    }
  }
}
