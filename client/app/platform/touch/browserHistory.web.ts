import type { BrowserHistory } from './browserHistory';

/** Writes a history entry. Some browsers throw after too many; the next entry then corrects the URL. */
function writeMaybe(how: 'pushState' | 'replaceState', path: string, entry: unknown): void {
  try {
    window.history[how](entry, '', path);
  } catch (error) {
    reportLocal('browserHistory', error);
  }
}

export const browserHistory: BrowserHistory | null = {
  getPath: () => window.location.pathname + window.location.search,
  getHost: () => window.location.host,
  getEntry: () => window.history.state,
  push: (path, entry) => writeMaybe('pushState', path, entry),
  replace: (path, entry) => writeMaybe('replaceState', path, entry),
  go: (steps) => window.history.go(steps),
  onMove: (listener) => window.addEventListener('popstate', listener),
};
