/** In a browser no error ends the app. */
export function onUncaughtError(handler: (error: unknown, isFatal: boolean) => void): void {
  window.addEventListener('error', (event) => handler(event.error ?? event.message, false));
  window.addEventListener('unhandledrejection', (event) => handler(event.reason, false));
}
