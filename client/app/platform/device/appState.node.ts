import type { AppStateName } from './appState';

const listeners = new Set<(state: AppStateName) => void>();

let current: AppStateName = 'active';

export const getAppState = () => current;

export function onAppStateChange(listener: (state: AppStateName) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Outside a device only tests leave the app and come back. */
export function changeAppState(state: AppStateName): void {
  current = state;
  for (const listener of listeners) listener(state);
}
