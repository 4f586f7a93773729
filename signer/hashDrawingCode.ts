import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** Returns a hash of the code that draws signs. Every change gives another one, even where the signs look the same. */
export function hashDrawingCode(): string {
  const hash = createHash('sha256');
  for (const folder of ['signer', 'tools/pictures']) {
    const names = readdirSync(folder, { recursive: true, encoding: 'utf8' }).sort();
    for (const name of names) if (name.endsWith('.ts')) hash.update(readFileSync(join(folder, name)));
  }
  return hash.digest('hex');
}
