import type { AppStateName } from './appState';

const listeners = new Set<(state: AppStateName) => void>();

let current: AppStateName = 'active';

export const getAppState = () => current;

export function onAppStateChange(listener: (state: AppStateName) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Puts the app into the background or back, for tests. */
export function changeAppState(state: AppStateName): void {
  current = state;
  for (const listener of listeners) listener(state);
}
