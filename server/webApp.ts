import { statSync } from 'node:fs';
import { join } from 'node:path';

export const webAppFolder = 'dist/web';

/** When it was built. */
export function getBuildTimeMs(): number {
  return statSync(join(webAppFolder, 'index.html'), { throwIfNoEntry: false })?.mtimeMs ?? 0;
}
