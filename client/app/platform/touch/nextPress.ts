/** Calls the listener after the next press. Only browsers need it, which block some actions until then. */
export function onNextPress(_listener: () => void): void {}
