import { randomUUID } from 'node:crypto';
import { existsSync } from 'node:fs';
import { rename, rm, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import type { Drawing } from './listDrawings';

/** Draws a file unless it exists, and returns its path. The file gets its name only when it is complete. */
export async function keepDrawing(folder: string, drawing: Drawing): Promise<string> {
  const path = resolve(folder, drawing.file);
  if (existsSync(path)) return path;
  const content = await drawing.make((part) => keepDrawing(folder, part));
  const draft = join(folder, randomUUID());
  try {
    await writeFile(draft, content);
    await rename(draft, path);
  } finally {
    await rm(draft, { force: true });
  }
  return path;
}
