import type { BrowserHistory } from './browserHistory';

export const browserHistory: BrowserHistory | null = {
  getPath: () => window.location.pathname + window.location.search,
  getHost: () => window.location.host,
  getEntry: () => window.history.state,
  push: (path, entry) => window.history.pushState(entry, '', path),
  replace: (path, entry) => window.history.replaceState(entry, '', path),
  go: (steps) => window.history.go(steps),
  onMove: (listener) => window.addEventListener('popstate', listener),
};
