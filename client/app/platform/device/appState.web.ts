import type { AppStateName } from './appState';

export function getAppState(): AppStateName {
  return document.visibilityState === 'visible' ? 'active' : 'background';
}

/** A hidden or closed tab counts as "background". A closed one may report that twice. */
export function onAppStateChange(listener: (state: AppStateName) => void): () => void {
  const tell = () => listener(getAppState());
  const tellClosed = () => listener('background');
  document.addEventListener('visibilitychange', tell);
  window.addEventListener('pageshow', tell);
  window.addEventListener('pagehide', tellClosed);
  return () => {
    document.removeEventListener('visibilitychange', tell);
    window.removeEventListener('pageshow', tell);
    window.removeEventListener('pagehide', tellClosed);
  };
}
