/** Calls the handler for every uncaught error, instead of the system's own handling. */
export function onUncaughtError(handler: (error: unknown, isFatal: boolean) => void): void {
  ErrorUtils.setGlobalHandler((error, isFatal) => handler(error, !!isFatal));
}
