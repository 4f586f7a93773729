import { statSync } from 'node:fs';

/** When the web app that this server serves was built. */
export function getCodeDateMs(): number {
  return statSync('dist/web/index.html', { throwIfNoEntry: false })?.mtimeMs ?? 0;
}
