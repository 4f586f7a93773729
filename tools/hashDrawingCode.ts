import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';

/** Changes with the code that draws signs, whether they look different then or not. */
export function hashDrawingCode(): string {
  const names = readdirSync('server/signs', { recursive: true, encoding: 'utf8' })
    .filter((name) => /^(?!sheets|lexicon)\w+[\\/].*\.ts$/.test(name) && !name.includes('.test.'))
    .sort();
  const hash = createHash('sha256');
  for (const name of names) hash.update(readFileSync(`server/signs/${name}`));
  return hash.digest('hex').slice(0, 8);
}
