import { statSync } from 'node:fs';
import { join } from 'node:path';

export const webAppFolder = 'dist/web';

/** Returns when the web app was built. */
export function getBuildTimeMs(): number {
  return statSync(join(webAppFolder, 'index.html'), { throwIfNoEntry: false })?.mtimeMs ?? 0;
}
