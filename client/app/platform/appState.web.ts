import type { AppStateName } from './appState';

/** A tab that is hidden or closed counts as left. A closed one may tell so twice. */
export function onAppStateChange(listener: (state: AppStateName) => void): () => void {
  const tell = () => listener(document.visibilityState === 'visible' ? 'active' : 'background');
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
