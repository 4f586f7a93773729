import { AppState } from 'react-native';

/** "inactive" is the short moment in which iOS shows the app switcher; Android goes straight to "background". */
export type AppStateName = 'active' | 'inactive' | 'background';

export function getAppState(): AppStateName {
  return AppState.currentState === 'background' || AppState.currentState === 'inactive'
    ? AppState.currentState
    : 'active';
}

/** Calls the listener when the app goes to the background or comes back. Returns the function that unsubscribes. */
export function onAppStateChange(listener: (state: AppStateName) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active' || state === 'inactive' || state === 'background') listener(state);
  });
  return () => subscription.remove();
}
